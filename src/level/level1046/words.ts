import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '如何拍出高点赞的照片？',
    en: 'How does a photo get a million likes?',
    tw: '怎麼拍，才會有一堆人按讚？',
    ja: '「いいね」がつく写真を撮ろう！',
    ko: '"좋아요"가 쏟아지는 사진은?',
    de: 'Wie kriegt ein Foto eine Million Likes?',
  },
  boast: {
    zh: '我准备好了！',
    en: "I'm ready!",
    tw: '我準備好了！',
    ja: '準備OKだよ！',
    ko: '난 준비됐어!',
    de: 'Ich bin bereit!',
  },
  tooDark: {
    zh: '太暗了！',
    en: 'Too dark!',
    tw: '太暗了！',
    ja: '暗すぎる！',
    ko: '너무 어두워!',
    de: 'Zu dunkel!',
  },
  click: { zh: '咔嚓！', en: 'Click!', tw: '喀嚓！', ja: 'カシャ！', ko: '찰칵!', de: 'Klick!' },
  likes: {
    zh: '一百万个赞！',
    en: 'A million likes!',
    tw: '一百萬個讚！',
    ja: '100万いいね！',
    ko: '좋아요 백만 개!',
    de: 'Eine Million Likes!',
  },
  win: {
    zh: '他练了三年姿势。猫只是坐下了。',
    en: 'He had practised for years. The cat just sat down.',
    tw: '他練了三年姿勢。貓只是坐下了。',
    ja: '彼はポーズを3年練習した。猫は座っただけ。',
    ko: '그는 포즈를 3년 연습했고, 고양이는 그냥 앉았다.',
    de: 'Er hat jahrelang geübt. Die Katze saß nur da.',
  },
  hint: {
    zh: '三样东西都放错了地方。什么该拿在手里？什么该照亮？',
    en: 'Three things are in the wrong place. What belongs in her hands?',
    tw: '三樣東西都放錯了地方。什麼該拿在手裡？什麼該照亮？',
    ja: '3つとも置き場所が違う。手に持つのは？照らすのは？',
    ko: '셋 다 엉뚱한 곳에 있어. 손에 들 건 뭐고, 비출 건 뭘까?',
    de: 'Drei Dinge sind am falschen Platz. Was gehört in ihre Hände?',
  },
} satisfies LevelWords;

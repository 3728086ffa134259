/*
 * Holds the prompt, four speech bubbles, closing line and hint in six languages. Two of the
 * bubbles, click and likes, belong to the finished photo; boast and tooDark answer a touch on the
 * model and a tap on the camera. The hint names all three right places, so it gives the whole
 * solution.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prefab draws the bubbles at fixed widths, from 230 for click to 400 for likes, so a new
 * translation has to be about as short as these.
 */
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
    zh: '相机拿在手里，灯泡装到灯架上，猫坐到聚光灯下。',
    en: 'The camera goes into her hands, the bulb onto the stand, and the cat into the limelight.',
    tw: '相機拿在手裡，燈泡裝到燈架上，貓坐到聚光燈下。',
    ja: 'カメラは手に、電球はスタンドに、ネコは主役の席に。',
    ko: '카메라는 손에, 전구는 스탠드에, 고양이는 주인공 자리에.',
    de: 'Die Kamera in ihre Hände, die Glühbirne auf den Ständer, die Katze ins Rampenlicht.',
  },
} satisfies LevelWords;

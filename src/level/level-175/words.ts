/*
 * Holds the level's texts in six languages: the usual prompt, win line and hint, and a complaint
 * of its own.
 */
import type { LevelWords } from '../../language/text';

/**
 * The scene builds its speech bubble from the Chinese complaint, so that entry has to fit a bubble
 * 330 wide and 130 high.
 */
export default {
  prompt: {
    zh: '打开保险箱。',
    en: 'Open the safe.',
    tw: '打開保險箱。',
    ja: '金庫を開けよう。',
    ko: '금고를 열어 줘.',
    de: 'Öffne den Tresor.',
  },
  win: {
    zh: '里面锁着另一个保险箱的密码。',
    en: 'Inside: the code to another safe.',
    tw: '裡面鎖著另一個保險箱的密碼。',
    ja: '中身は、別の金庫の暗証番号。',
    ko: '안에는 다른 금고의 비밀번호가 있었다.',
    de: 'Darin: der Code für einen anderen Tresor.',
  },
  hint: {
    zh: '谁把画挂反了？',
    en: 'Who hung that picture?',
    tw: '誰把畫掛反了？',
    ja: 'あの絵、かけたのはだれ？',
    ko: '저 그림, 누가 걸었지?',
    de: 'Wer hat denn das Bild aufgehängt?',
  },
  complaint: {
    zh: '我头朝下，头好晕……',
    en: 'Hurry up. I feel dizzy up here!',
    tw: '我頭朝下，頭好暈……',
    ja: '早くして。頭に血がのぼる！',
    ko: '빨리 좀. 머리에 피 쏠려!',
    de: 'Beeil dich. Mir wird hier schwindlig!',
  },
} satisfies LevelWords;

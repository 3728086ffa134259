/*
 * Holds the level's texts in six languages. The prefab hands over the whole object and takes three
 * zh texts by key: `marry` and `come` for the two speech bubbles, and `wanted` for the label on
 * the poster.
 */
import type { LevelWords } from '../../language/text';

/**
 * `satisfies` checks the shape but keeps the exact keys, so the prefab can't name a text that
 * isn't here.
 */
export default {
  prompt: {
    zh: '她应该选谁？',
    en: 'Who should she choose?',
    tw: '她應該選誰？',
    ja: '彼女はだれを選ぶべき？',
    ko: '누구를 골라야 할까?',
    de: 'Wen soll sie nehmen?',
  },
  win: {
    zh: '没案底，没备胎，还会摇尾巴。',
    en: 'No spare rings, no criminal record. Just a wagging tail.',
    tw: '沒前科，沒備胎，還會搖尾巴。',
    ja: '予備の指輪なし、前科なし、しっぽは振る。',
    ko: '예비 반지도 없고 전과도 없고, 꼬리는 흔든다.',
    de: 'Keine Ersatzringe, keine Vorstrafen, und er wedelt.',
  },
  hint: {
    zh: '看看两位先生身边摆着什么。',
    en: 'See what the two gentlemen brought along.',
    tw: '看看兩位先生身邊擺著什麼。',
    ja: '二人のそばに何がある？',
    ko: '두 남자 곁에 뭐가 있는지 봐.',
    de: 'Sieh dir an, was neben den Herren steht.',
  },
  marry: {
    zh: '嫁给我吧！',
    en: 'Marry me!',
    tw: '嫁給我吧！',
    ja: '結婚して！',
    ko: '나랑 결혼해 줘!',
    de: 'Heirate mich!',
  },
  come: {
    zh: '跟我走吧！',
    en: 'Run away with me!',
    tw: '跟我走吧！',
    ja: 'おいで！',
    ko: '나랑 같이 가자!',
    de: 'Komm mit mir!',
  },
  wanted: { zh: '通缉', en: 'WANTED', tw: '通緝', ja: '指名手配', ko: '수배', de: 'GESUCHT' },
} satisfies LevelWords;

import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '送谁什么？会变出什么？',
    en: 'Who gets which present, and what comes of it?',
    tw: '送誰什麼？會變出什麼？',
    ja: 'だれに何をあげる？すると何ができる？',
    ko: '누가 뭘 받고, 그다음엔 뭐가 될까?',
    de: 'Wer bekommt was, und was wird daraus?',
  },
  win: {
    zh: '最有用的礼物是那个洞。',
    en: 'The hole was the nicest present of all.',
    tw: '最有用的禮物是那個洞。',
    ja: 'いちばんの贈り物は、あの穴。',
    ko: '제일 좋은 선물은 그 구멍이래.',
    de: 'Am schönsten ist das Loch geworden.',
  },
  hint: {
    zh: '每排选一张，从上到下连起来。',
    en: 'One card of each row, from top to bottom.',
    tw: '每排選一張，從上到下連起來。',
    ja: '一列から一枚ずつ、上から下へつなごう。',
    ko: '줄마다 한 장씩, 위에서 아래로 이어.',
    de: 'Aus jeder Reihe eine Karte, von oben nach unten.',
  },
} satisfies LevelWords;

import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '三个迷路的，谁回哪里？',
    en: 'Three lost travellers. Who lives where?',
    tw: '三個迷路的，誰回哪裡？',
    ja: '三びきの迷子。だれの家はどこ？',
    ko: '길 잃은 셋. 누구 집이 어디일까?',
    de: 'Drei Verirrte. Wer wohnt wo?',
  },
  win: {
    zh: '都到家了，记得寄明信片。',
    en: 'All home. Do send a postcard.',
    tw: '都到家了，記得寄明信片。',
    ja: 'みんな帰った。はがきを送ってね。',
    ko: '모두 집에 왔어. 엽서 보내 줘.',
    de: 'Alle daheim. Schickt mal eine Karte.',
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

/*
 * Holds the texts of the level about lost animals in six languages, plus the shared row hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The three travellers in the prompt are the animals of the first row.
 */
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
  hint: lineMatchingWords.rows,
} satisfies LevelWords;

/*
 * Borrows the prompt common to the suitcase levels and adds its own win line and hint.
 */
import suitcaseWords from '../../component/suitcase/words';
import type { LevelWords } from '../../language/text';

/**
 * The slim one is the umbrella, v4: it goes in right after the trousers, while the tempting answer
 * puts it at the edge.
 */
export default {
  prompt: suitcaseWords.prompt,
  win: {
    zh: '箱子里还有个箱子，以防万一。',
    en: 'A suitcase in a suitcase. Just in case.',
    tw: '箱子裡還有個箱子，以防萬一。',
    ja: 'スーツケースの中に、予備のスーツケース。',
    ko: '가방 속에 가방. 혹시 모르니까.',
    de: 'Ein Koffer im Koffer. Für alle Fälle.',
  },
  hint: {
    zh: '裤子中间有条缝。谁够瘦？',
    en: "There's a gap between the trouser legs. Who's slim enough?",
    tw: '褲子中間有條縫。誰夠瘦？',
    ja: 'ズボンの真ん中にすき間がある。細いのはだれ？',
    ko: '바지 사이에 틈이 있어. 누가 날씬하지?',
    de: 'Zwischen den Hosenbeinen ist eine Lücke. Wer ist schlank genug?',
  },
} satisfies LevelWords;

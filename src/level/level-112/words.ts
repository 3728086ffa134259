/*
 * Supplies the prompt and win line for the nibblers and borrows the hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint comes from the shared `sides`, so it has to stay free of this level's animals.
 */
export default {
  prompt: {
    zh: '谁来偷吃过？',
    en: 'Who has been nibbling?',
    tw: '誰來偷吃過？',
    ja: 'つまみ食いしたのはだれ？',
    ko: '누가 몰래 먹었지?',
    de: 'Wer hat hier genascht?',
  },
  win: {
    zh: '嘴边还有渣呢。',
    en: 'The crumbs gave them away.',
    tw: '嘴邊還有渣呢。',
    ja: '口のまわりでばれた。',
    ko: '입가의 부스러기로 들켰네.',
    de: 'Die Krümel haben sie verraten.',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;

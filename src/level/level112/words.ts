/*
 * Texts for the sports chains; the hint is borrowed from the line matching component.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt's three questions follow the order of the rows: clothes, gear, place.
 */
export default {
  prompt: {
    zh: '穿什么，带什么，去哪里？',
    en: 'What to wear, what to take, where to go?',
    tw: '穿什麼，帶什麼，去哪裡？',
    ja: '何を着て、何を持って、どこへ行く？',
    ko: '뭘 입고, 뭘 들고, 어디로 갈까?',
    de: 'Was anziehen, was mitnehmen, wohin?',
  },
  win: {
    zh: '动起来。',
    en: 'Off you go.',
    tw: '動起來。',
    ja: 'さあ、運動だ。',
    ko: '자, 움직이자.',
    de: "Auf geht's.",
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;

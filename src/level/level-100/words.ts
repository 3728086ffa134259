/*
 * The texts for this matching level, with its own closing line and hint.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

/**
 * The prompt is taken from the line-matching component, so a change there shows here too.
 */
export default {
  prompt: lineMatchingWords.prompt,
  win: {
    zh: '各就各位，一张纸也没浪费。',
    en: 'Everything in its place. Even the paper.',
    tw: '各就各位，一張紙也沒浪費。',
    ja: 'みんなおさまった。紙一枚まで。',
    ko: '모두 제자리로. 휴지까지.',
    de: 'Alles am Platz. Sogar das Papier.',
  },
  hint: {
    zh: '哪里缺了它就不行？',
    en: "Which place can't do without it?",
    tw: '哪裡缺了它就不行？',
    ja: 'それがないと困る場所は？',
    ko: '그게 없으면 곤란한 곳은?',
    de: 'Welcher Ort kommt ohne es nicht aus?',
  },
} satisfies LevelWords;

/*
 * Takes the shared texts of the square puzzles and adds its own win line.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

/**
 * The spread comes first, so the win below takes precedence.
 */
export default {
  ...coloringWords.squares,
  win: {
    zh: '蝴蝶说：终于不用装石头了。',
    en: '"At last. I was tired of playing stone."',
    tw: '蝴蝶說：終於不用裝石頭了。',
    ja: '「もう石のふりをしなくていい」',
    ko: '"이제 돌인 척 안 해도 돼."',
    de: '„Endlich. Ich war es leid, Stein zu spielen.“',
  },
} satisfies LevelWords;

/*
 * Holds the question, the closing line and the hint in six languages. The question doubles as part
 * of the riddle.
 */
import type { LevelWords } from '../../language/text';

/**
 * A line break in a prompt also moves the mark's surroundings: checkLanguage measures the last
 * line alone, and raises the label by half a line height for each further line.
 */
export default {
  // The question mark stands in the scene: it has to be taken away.
  prompt: {
    zh: '你能帮海盗找到他的钩子吗',
    en: "Can you find the pirate's<br/>hook",
    tw: '你能幫海盜找到他的<br/>鉤子嗎',
    ja: '海賊のなくした<br/>フックは',
    ko: '해적이 잃어버린<br/>갈고리는',
    de: 'Wo hat der Pirat seinen<br/>Haken',
  },
  win: {
    zh: '从此他说话，再也没有疑问。',
    en: 'No further questions.',
    tw: '從此他說話，再也沒有疑問。',
    ja: 'これで疑問はなくなった。',
    ko: '더 이상 물음표는 없다.',
    de: 'Keine weiteren Fragen.',
  },
  hint: {
    zh: '船上没有。再读一遍题目，读到最后。',
    en: "It isn't on the ship. Read the question to its very end.",
    tw: '船上沒有。再讀一遍題目，讀到最後。',
    ja: '船の上にはない。問題文を、最後の最後まで読んで。',
    ko: '배 위에는 없어. 문제를 끝까지 다시 읽어 봐.',
    de: 'An Bord ist er nicht. Lies die Frage bis ganz zum Schluss.',
  },
} satisfies LevelWords;

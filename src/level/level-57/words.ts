/*
 * Holds the texts of one level: a prompt, a line for the win and a hint, each in the same six
 * languages. Nothing here runs; the object is plain data whose shape is checked against
 * LevelWords.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '啊！！！！！',
    en: 'AAAAAAAAH!',
    tw: '啊！！！！！',
    ja: 'ぎゃああああ！',
    ko: '으아아아아악!',
    de: 'AAAAAAAAH!',
  },
  win: {
    zh: '老鼠也吓得不轻。',
    en: 'The mouse was just as scared.',
    tw: '老鼠也嚇得不輕。',
    ja: 'ネズミのほうも相当こわかった。',
    ko: '쥐도 꽤 놀랐다는 후문.',
    de: 'Die Maus hat sich genauso erschreckt.',
  },
  hint: {
    zh: '它从桌子上滑下来，再冲向他。路上挡一下就好。',
    en: 'It comes down the board and straight at him. Put something in its way.',
    tw: '牠從木板上滑下來，直衝向他。路上擋一下就好。',
    ja: '板をすべり下りて、まっすぐ彼へ。途中に何か置こう。',
    ko: '판자를 타고 내려와 곧장 그에게 돌진해. 길목을 막아 봐.',
    de: 'Sie rutscht das Brett hinunter, genau auf ihn zu. Stell ihr etwas in den Weg.',
  },
} satisfies LevelWords;

/*
 * Holds what the level says, in six languages. Besides prompt, win and hint there is the boss's
 * growl, which the prefab puts into his speech bubble.
 */
import type { LevelWords } from '../../language/text';

/**
 * satisfies checks the shape yet keeps the exact keys, so the prefab can read words.watching.zh
 * with its type known.
 */
export default {
  prompt: {
    zh: '谁在偷懒？',
    en: 'Who is slacking off?',
    tw: '誰在偷懶？',
    ja: 'サボっているのはだれ？',
    ko: '누가 농땡이를 피우고 있을까?',
    de: 'Wer macht hier blau?',
  },
  win: {
    zh: '老板站得笔直，原来是在挡人。',
    en: 'The boss stood very straight, and very much in the way.',
    tw: '老闆站得筆直，原來是在擋人。',
    ja: '社長は立派な仕切りだった。',
    ko: '사장님은 아주 훌륭한 칸막이였다.',
    de: 'Der Chef war nur die Trennwand.',
  },
  hint: {
    zh: '呼噜声是从哪儿来的？',
    en: 'Where does the snoring come from?',
    tw: '呼嚕聲是從哪裡來的？',
    ja: 'いびきはどこから聞こえる？',
    ko: '코 고는 소리가 어디서 날까?',
    de: 'Woher kommt das Schnarchen?',
  },
  watching: {
    zh: '看什么看？干活！',
    en: 'What are you looking at? Work!',
    tw: '看什麼看？幹活！',
    ja: '何を見ている？仕事！',
    ko: '뭘 봐? 일해!',
    de: "Was gibt's da zu gucken?",
  },
} satisfies LevelWords;

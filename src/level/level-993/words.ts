/*
 * Supplies the prompt, win and hint texts for the dull box, in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint only asks who likes to sit in a box; the cat isn't named until the win.
 */
export default {
  prompt: {
    zh: '让它变得受欢迎。',
    en: 'Make the box popular.',
    tw: '讓它變得受歡迎。',
    ja: 'これを人気者にして。',
    ko: '이걸 인기 스타로 만들어.',
    de: 'Mach die Kiste beliebt.',
  },
  win: {
    zh: '有猫的箱子，谁不爱？',
    en: 'Any box is better with a cat.',
    tw: '有貓的箱子，誰不愛？',
    ja: '猫が入れば、箱は人気者。',
    ko: '고양이가 든 상자는 못 참지.',
    de: 'Mit Katze ist jede Kiste besser.',
  },
  hint: {
    zh: '它自己没什么好看的，得有谁坐进去。',
    en: 'A box alone is dull. Who loves to sit in one?',
    tw: '它自己沒什麼好看的，得有誰坐進去。',
    ja: '箱だけではつまらない。中に入りたがるのはだれ？',
    ko: '상자만으론 심심해. 누가 들어가길 좋아할까?',
    de: 'Leer ist sie langweilig. Wer sitzt gern in Kisten?',
  },
} satisfies LevelWords;

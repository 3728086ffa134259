/*
 * Holds the texts of the fairy tale level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint covers just two of the four pairs, wolf with grandmother and frog with crown, and the
 * win line jokes about the wolf, so these texts depend on those pictures staying in the level.
 */
export default {
  prompt: {
    zh: '它们在哪个童话里相遇？',
    en: 'Who meets in which fairy tale?',
    tw: '它們在哪個童話裡相遇？',
    ja: 'どのおとぎ話で出会う？',
    ko: '어느 동화에서 만났을까?',
    de: 'Wer trifft sich in welchem Märchen?',
  },
  win: {
    zh: '从此幸福地生活在一起，除了狼。',
    en: 'And they lived happily ever after. Except the wolf.',
    tw: '從此幸福地生活在一起，除了狼。',
    ja: 'めでたしめでたし。オオカミ以外は。',
    ko: '모두 행복하게 살았대. 늑대만 빼고.',
    de: 'Und wenn sie nicht gestorben sind ... Der Wolf schon.',
  },
  hint: {
    zh: '谁吃了外婆？谁等着一个吻？',
    en: 'Who visits Granny? Who is waiting for a kiss?',
    tw: '誰吃了外婆？誰等著一個吻？',
    ja: 'おばあさんを訪ねるのは？キスを待つのは？',
    ko: '할머니를 찾아간 건? 입맞춤을 기다리는 건?',
    de: 'Wer besucht Großmutter? Wer wartet auf einen Kuss?',
  },
} satisfies LevelWords;

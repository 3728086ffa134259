/*
 * Holds the prompt, win line and hint of the telescope level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint tells the player to wipe the lens, which is the rub that the scene's haze layer waits
 * for.
 */
export default {
  prompt: {
    zh: '他看到了什么？',
    en: 'What does he see?',
    tw: '他看到了什麼？',
    ja: '何が見えた？',
    ko: '뭘 봤을까?',
    de: 'Was sieht er da?',
  },
  win: {
    zh: '对面也在问同一个问题。',
    en: 'Up there they are asking the same.',
    tw: '對面也在問同一個問題。',
    ja: '向こうも同じことを聞いている。',
    ko: '저쪽도 똑같이 묻고 있어.',
    de: 'Da oben fragen sie gerade dasselbe.',
  },
  hint: {
    zh: '镜头上全是雾，擦一擦。',
    en: 'The lens is all hazy. Give it a wipe.',
    tw: '鏡頭上全是霧，擦一擦。',
    ja: 'レンズがくもっている。ふいてみよう。',
    ko: '렌즈가 뿌예. 닦아 봐.',
    de: 'Die Linse ist beschlagen. Wisch mal drüber.',
  },
} satisfies LevelWords;

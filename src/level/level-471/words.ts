/*
 * Holds the prompt, the win line and the hint for the missing tooth, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Win line and hint both lean on the tooth being the mouse's stool, so they have to change if the
 * furniture in the scene does.
 */
export default {
  prompt: {
    zh: '帮他补上牙齿。',
    en: 'Give him his tooth back.',
    tw: '幫他補上牙齒。',
    ja: '歯を入れてあげよう。',
    ko: '빠진 이를 채워 줘.',
    de: 'Gib ihm seinen Zahn zurück.',
  },
  win: {
    zh: '老鼠家：凳子又没了。',
    en: 'The mouse is looking for a new stool.',
    tw: '老鼠家：凳子又沒了。',
    ja: 'ネズミは新しい椅子を探している。',
    ko: '생쥐는 새 의자를 구하는 중.',
    de: 'Die Maus sucht einen neuen Hocker.',
  },
  hint: {
    zh: '老鼠家的家具，有一件很眼熟。',
    en: 'Have a closer look at the furniture down there.',
    tw: '老鼠家的家具，有一件很眼熟。',
    ja: 'ネズミの家具に、見覚えのあるものが。',
    ko: '생쥐네 가구 중에 낯익은 게 있어.',
    de: 'Schau dir die Möbel da unten mal genauer an.',
  },
} satisfies LevelWords;

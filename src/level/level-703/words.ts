/*
 * Asks in six languages for a steady table that stays whole. The win line speaks of two nails
 * because Level_703 wins with the first and the fourth, and the hint says why: they have legs
 * below them.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '让桌子站稳，别弄坏它。',
    en: 'Make the table steady, and keep it whole.',
    tw: '讓桌子站穩，別弄壞它。',
    ja: 'テーブルを壊さず、ぐらつきを直して。',
    ko: '탁자를 망가뜨리지 말고 튼튼하게 해 줘.',
    de: 'Mach den Tisch fest, aber heil soll er bleiben.',
  },
  win: {
    zh: '两颗钉子就够了。',
    en: 'Two nails were plenty.',
    tw: '兩顆釘子就夠了。',
    ja: '釘は二本で十分。',
    ko: '못은 두 개면 충분해.',
    de: 'Zwei Nägel reichen.',
  },
  hint: {
    zh: '钉子下面得有桌腿。',
    en: 'A nail needs a leg to hold.',
    tw: '釘子下面得有桌腿。',
    ja: '釘の下に脚はある？',
    ko: '못 아래에 다리가 있어야지.',
    de: 'Ein Nagel braucht ein Bein unter sich.',
  },
} satisfies LevelWords;

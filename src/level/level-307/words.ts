/*
 * Holds the texts of the cause and effect level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The three clues of the hint point to the onion, the pepper and the night; the rain cloud gets
 * none.
 */
export default {
  prompt: {
    zh: '然后呢？',
    en: 'And then?',
    tw: '然後呢？',
    ja: 'それで、どうなる？',
    ko: '그다음엔?',
    de: 'Und dann?',
  },
  win: {
    zh: '哭完天就亮了。',
    en: 'After the tears comes the morning.',
    tw: '哭完天就亮了。',
    ja: '泣いたあとには朝が来る。',
    ko: '울고 나면 아침이 와.',
    de: 'Nach den Tränen kommt der Morgen.',
  },
  hint: {
    zh: '切一切，咬一口，等一等。',
    en: 'Chop it, bite it, or just wait.',
    tw: '切一切，咬一口，等一等。',
    ja: '切る、かじる、または待つ。',
    ko: '썰거나, 깨물거나, 기다리거나.',
    de: 'Schneiden, abbeißen oder einfach warten.',
  },
} satisfies LevelWords;

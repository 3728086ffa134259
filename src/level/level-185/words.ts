/*
 * Holds the prompt, the winning line and the hint in six languages. Here the winning line explains
 * the beach on the poster, and the hint points to the poster without telling that it can be moved.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '囚犯是如何逃脱的？',
    en: 'How did the prisoner escape?',
    tw: '囚犯是如何逃脫的？',
    ja: '囚人はどうやって逃げた？',
    ko: '죄수는 어떻게 도망쳤을까?',
    de: 'Wie ist der Häftling entkommen?',
  },
  win: {
    zh: '他一直说要去海边。',
    en: 'He always said he was off to the seaside.',
    tw: '他一直說要去海邊。',
    ja: 'いつも海に行くと言っていた。',
    ko: '늘 바다에 간다고 했지.',
    de: 'Er sagte immer, er fährt ans Meer.',
  },
  hint: {
    zh: '牢房里的海报有点奇怪。',
    en: 'An odd poster for a cell.',
    tw: '牢房裡的海報有點奇怪。',
    ja: '牢屋にあのポスターは変だ。',
    ko: '감방에 웬 포스터?',
    de: 'Ein seltsames Poster für eine Zelle.',
  },
} satisfies LevelWords;

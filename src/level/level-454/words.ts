/*
 * Holds the texts of the level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line takes the prompt at its word, and the hint points to the radish and asks where to
 * serve it without naming the pen, which is what the player has to find out.
 */
export default {
  prompt: {
    zh: '把羊赶进羊圈。',
    en: 'Drive the sheep into the pen.',
    tw: '把羊趕進羊圈。',
    ja: '羊を囲いに入れよう。',
    ko: '양을 우리로 몰아 줘.',
    de: 'Treib das Schaf in den Pferch.',
  },
  win: {
    zh: '赶是赶不走的，得请。',
    en: 'You drive a car. A sheep, you invite.',
    tw: '趕是趕不走的，得請。',
    ja: '追うより、おもてなし。',
    ko: '양은 모는 게 아니라 모시는 것.',
    de: 'Schafe treibt man nicht. Man lädt sie ein.',
  },
  hint: {
    zh: '地里长着好吃的。可是该在哪儿开饭呢？',
    en: 'Something tasty is growing over there. Where should lunch be served?',
    tw: '地裡長著好吃的。可是該在哪裡開飯呢？',
    ja: '畑に何かおいしそうなものが。お昼はどこで出そう？',
    ko: '밭에 맛있는 게 자라고 있어. 점심상은 어디에 차릴까?',
    de: 'Da wächst doch etwas Leckeres. Wo wird wohl aufgetischt?',
  },
} satisfies LevelWords;

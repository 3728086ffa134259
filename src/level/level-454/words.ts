import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把羊赶进羊圈。',
    en: 'Drive the sheep into the pen.',
    tw: '把羊趕進羊圈。',
    ja: '羊を囲いに入れよう。',
    ko: '양을 우리로 몰아라.',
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
    zh: '地里好像长着什么好吃的。',
    en: 'Something tasty is growing over there.',
    tw: '地裡好像長著什麼好吃的。',
    ja: '畑に何かおいしそうなものが。',
    ko: '밭에 뭔가 맛있는 게 자라고 있다.',
    de: 'Da wächst doch etwas Leckeres.',
  },
} satisfies LevelWords;

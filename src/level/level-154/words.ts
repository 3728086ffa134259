/*
 * Holds the texts of the level in six languages. Besides task, win and hint there is `thanks`, her
 * answer when a thing that has found no container is let go over her. It tells the player to use
 * the table, where the containers stand.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '表达爱意！',
    en: 'Show her some love!',
    tw: '表達愛意！',
    ja: '愛をつたえよう！',
    ko: '사랑을 표현해 봐!',
    de: 'Zeig ihr, dass du sie lieb hast!',
  },
  win: {
    zh: '母亲节可以是任何一天。',
    en: "Any day can be Mother's Day.",
    tw: '母親節可以是任何一天。',
    ja: '母の日は、いつでもいい。',
    ko: '어버이날이 따로 있나.',
    de: 'Muttertag ist, wann man will.',
  },
  hint: {
    zh: '每样东西都有自己的去处。',
    en: 'Everything here belongs in something.',
    tw: '每樣東西都有自己的去處。',
    ja: 'どれにも、おさまる場所がある。',
    ko: '물건마다 들어갈 곳이 있어.',
    de: 'Alles hier gehört irgendwo hinein.',
  },
  thanks: {
    zh: '真好，先放桌上吧。',
    en: 'Sweet! Put it on the table.',
    tw: '真好，先放桌上吧。',
    ja: 'うれしい。テーブルに置いてね。',
    ko: '고마워. 식탁에 놓아 줘.',
    de: "Lieb von dir. Stell's auf den Tisch.",
  },
} satisfies LevelWords;

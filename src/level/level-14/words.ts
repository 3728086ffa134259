/*
 * Holds the level's prompt, win line and hint in six languages, for the prefab to pass on to the
 * level. `satisfies` has the compiler check the object against LevelWords and still keeps its own
 * exact type.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '好困，但睡不着。',
    en: "So tired, but can't sleep.",
    tw: '好睏，但睡不著。',
    ja: '眠いのに、眠れない。',
    ko: '졸린데 잠이 안 와.',
    de: 'So müde. Aber er schläft nicht ein.',
  },
  win: {
    zh: '晚安。羊也转晕了。',
    en: 'Good night. The sheep are dizzy.',
    tw: '晚安。羊也轉暈了。',
    ja: 'おやすみ。羊も目が回っている。',
    ko: '잘 자. 양들은 어지럽대.',
    de: 'Gute Nacht. Den Schafen ist schwindlig.',
  },
  hint: {
    zh: '一只羊，两只羊……它们不会自己跳。',
    en: "One sheep, two sheep... They won't jump by themselves.",
    tw: '一隻羊，兩隻羊……牠們不會自己跳。',
    ja: '羊が一匹、羊が二匹…自分では跳ばない。',
    ko: '양 한 마리, 양 두 마리…… 저절로 뛰진 않아.',
    de: 'Ein Schaf, zwei Schafe ... Von allein springen sie nicht.',
  },
} satisfies LevelWords;

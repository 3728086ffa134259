/*
 * Holds the level's texts in six languages. Besides prompt, win and hint there is pinned, the
 * remark shown when the phone is grabbed while the towel is not yet in its box; the scene builder
 * reads its zh text directly.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '把东西放进右边的盒子里。',
    en: 'Put the things into the boxes on the right.',
    tw: '把東西放進右邊的盒子裡。',
    ja: '物を右の箱にしまって。',
    ko: '물건을 오른쪽 상자에 넣어 줘.',
    de: 'Räum die Sachen in die Kästen rechts.',
  },
  win: {
    zh: '沙滩收好了，帽子底下还住着一位。',
    en: 'All packed. Except for the tenant under the hat.',
    tw: '沙灘收好了，帽子底下還住著一位。',
    ja: '片づいた。帽子の下の住人以外は。',
    ko: '다 치웠다. 모자 밑 세입자만 빼고.',
    de: 'Alles verstaut, bis auf den Mieter unterm Hut.',
  },
  hint: {
    zh: '手机被压着呢。',
    en: 'Something lies on top of the phone.',
    tw: '手機被壓著呢。',
    ja: 'スマホの上に何かのってる。',
    ko: '휴대폰이 뭔가에 눌려 있어.',
    de: 'Auf dem Handy liegt etwas.',
  },
  pinned: {
    zh: '毛巾压着呢！',
    en: "It's stuck under the towel!",
    tw: '毛巾壓著呢！',
    ja: 'タオルの下！',
    ko: '수건에 눌렸어!',
    de: 'Das Handtuch liegt drauf!',
  },
} satisfies LevelWords;

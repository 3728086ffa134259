import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '捏爆所有泡泡。',
    en: 'Pop all the bubbles.',
    tw: '捏爆所有泡泡。',
    ja: 'プチプチをぜんぶつぶそう。',
    ko: '뽁뽁이를 전부 터뜨려.',
    de: 'Lass alle Blasen platzen.',
  },
  win: {
    zh: '仙人掌：我一个都没碰。',
    en: "The cactus swears it didn't touch a single one.",
    tw: '仙人掌：我一個都沒碰。',
    ja: 'サボテン「ぼくは一つもさわってない」',
    ko: '선인장: 난 하나도 안 건드렸어.',
    de: 'Der Kaktus schwört, dass er keine angerührt hat.',
  },
  hint: {
    zh: '有的泡泡里还有一个泡泡。',
    en: 'Some bubbles have another one inside.',
    tw: '有的泡泡裡還有一個泡泡。',
    ja: '中にもう一つ入っているのもある。',
    ko: '속에 하나 더 든 것도 있어.',
    de: 'In manchen steckt noch eine.',
  },
} satisfies LevelWords;

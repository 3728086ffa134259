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
    zh: '难怪有人把它包了起来。',
    en: 'So that is why somebody wrapped it up.',
    tw: '難怪有人把它包了起來。',
    ja: 'だれかが包んだ理由がわかった。',
    ko: '누가 왜 싸 놨는지 알겠다.',
    de: 'Jetzt ist klar, warum es jemand eingepackt hat.',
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

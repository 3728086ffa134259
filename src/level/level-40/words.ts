import consultationWords from '../../component/consultation/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: consultationWords.prompt,
  win: {
    zh: '房子自己背，吊灯自己撞。',
    en: 'Own house, own ceiling, own fault.',
    tw: '房子自己背，吊燈自己撞。',
    ja: '持ち家なのに、天井が低い。',
    ko: '내 집 마련은 했는데 천장이 낮다.',
    de: 'Eigenes Haus, niedrige Decke.',
  },
  hint: {
    zh: '它在家。从屋里找，看看灯下面。',
    en: 'It is at home. Look into its living room, under the lamp.',
    tw: '牠在家。從屋裡找，看看燈下面。',
    ja: 'カメは家の中。明かりの下を見てみよう。',
    ko: '거북이는 집에 있어. 전등 밑을 봐.',
    de: 'Sie ist zu Hause. Schau ins Wohnzimmer, unter die Lampe.',
  },
} satisfies LevelWords;

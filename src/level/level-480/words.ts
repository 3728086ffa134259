/*
 * Holds prompt, win and hint in six languages. The prefab passes them on whole, and nothing in the
 * scene is labelled from them. The hint points to the biggest tool without naming it.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '帮助农民伯伯收割麦田。',
    en: 'Help the farmer harvest his wheat.',
    tw: '幫助農民伯伯收割麥田。',
    ja: '農家のおじさんの麦刈りを手伝って。',
    ko: '농부 아저씨의 밀밭 추수를 도와줘.',
    de: 'Hilf dem Bauern bei der Weizenernte.',
  },
  win: {
    zh: '晚饭有面条了。',
    en: 'That makes a lot of noodles.',
    tw: '晚飯有麵條了。',
    ja: '今夜はうどんだ。',
    ko: '오늘 저녁은 칼국수다.',
    de: 'Das gibt eine Menge Nudeln.',
  },
  hint: {
    zh: '这么大的地，得用大家伙。',
    en: 'A big field asks for something big.',
    tw: '這麼大的地，得用大傢伙。',
    ja: '広い畑には大きな道具を。',
    ko: '넓은 밭에는 큰 게 필요해.',
    de: 'Ein großes Feld braucht etwas Großes.',
  },
} satisfies LevelWords;

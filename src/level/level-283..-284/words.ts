/*
 * Makes the texts for the two powder manicures from the level id. Prompt and hints are not tied to
 * one customer, while the win line belongs to a single id.
 */
import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '先擦干净，选好颜色涂满，再按住打磨，最后挑个装饰。',
    en: 'Wipe them clean, fill in a colour, hold to file, then pick an ornament.',
    tw: '先擦乾淨，選好顏色塗滿，再按住打磨，最後挑個裝飾。',
    ja: 'きれいにふいて、選んだ色で塗りつぶす。長押しでみがいたら、飾りを選ぼう。',
    ko: '깨끗이 닦고, 고른 색으로 다 칠하고, 눌러서 간 다음 장식을 골라.',
    de: 'Sauber wischen, eine Farbe auftragen, halten zum Feilen, dann Schmuck wählen.',
  },
  {
    zh: '擦净、涂色、按住打磨、选装饰。每个角落都要涂到，颜色随你挑。',
    en: 'Clean, paint, hold to file, decorate. Paint right into the corners. The colour is up to you.',
    tw: '擦淨、塗色、按住打磨、選裝飾。每個角落都要塗到，顏色隨你挑。',
    ja: 'ふいて、塗って、長押しでみがいて、飾る。すみまで塗ろう。色はお好みで。',
    ko: '닦고, 칠하고, 눌러서 갈고, 장식해. 구석까지 칠해. 색은 네 마음대로.',
    de: 'Reinigen, lackieren, halten zum Feilen, verzieren. Lackier bis in die Ecken. Die Farbe ist egal.',
  },
];

/**
 * The win lines play on the ornaments of the customer with the same key, fruit for -283 and the
 * sky for -284, so the two are best changed together.
 */
const wins: Record<string, LevelWords['win']> = {
  '-283': {
    zh: '每天五份水果，齐了。',
    en: 'Five a day, all on one hand.',
    tw: '每天五份水果，齊了。',
    ja: '一日五つの果物、片手で達成。',
    ko: '하루 과일 다섯 개, 한 손으로 끝.',
    de: 'Fünfmal Obst am Tag, alles an einer Hand.',
  },
  '-284': {
    zh: '宇宙尽在指尖。',
    en: 'The universe at her fingertips.',
    tw: '宇宙盡在指尖。',
    ja: '宇宙は指先にある。',
    ko: '우주가 손끝에 있다.',
    de: 'Das Weltall in Reichweite.',
  },
};

/**
 * '-283' becomes 283, which leaves 1 when divided by 2 and picks the second hint; '-284' leaves 0
 * and picks the first. Neighbouring ids thus get different hints, and a third hint in the list
 * would join the rotation by itself.
 */
export default (id: string): LevelWords => ({
  prompt: parlourWords.manicure,
  win: wins[id],
  hint: hints[-id % hints.length],
});

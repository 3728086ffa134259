import parlourWords from '../../component/beauty-parlour/words';
import type { LevelWords } from '../../language/text';

/** Who buys one in the next level, too, reads something new. */
const hints: readonly LevelWords['hint'][] = [
  {
    zh: '先擦干净，选好颜色涂满，再按住打磨。',
    en: 'Wipe them clean, fill in a colour, then hold to file.',
    tw: '先擦乾淨，選好顏色塗滿，再按住打磨。',
    ja: 'きれいにして、色を塗ってから、長押しでみがく。',
    ko: '깨끗이 지우고, 색을 채운 다음, 꾹 눌러 다듬어.',
    de: 'Sauber wischen, Farbe auftragen, dann zum Feilen halten.',
  },
  {
    zh: '每个角落都要涂到。颜色随你挑。',
    en: 'Paint right into the corners. The colour is up to you.',
    tw: '每個角落都要塗到。顏色隨你挑。',
    ja: 'すみまで塗ろう。色はお好みで。',
    ko: '구석까지 칠해. 색은 마음대로 골라.',
    de: 'Mal bis in die Ecken. Die Farbe darfst du dir aussuchen.',
  },
];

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

export default (id: string): LevelWords => ({
  prompt: parlourWords.manicure,
  win: wins[id],
  hint: hints[-id % hints.length],
});

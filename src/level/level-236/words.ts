/*
 * Holds the winning line and the hint for the parlour chase in six languages, with the prompt
 * taken from the hide-and-seek component.
 */
import hideAndSeekWords from '../../component/hide-and-seek/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint warns that ice and bubbles hide nobody, a rule that the chase component has to bear
 * out; keep the two in step.
 */
export default {
  prompt: hideAndSeekWords.prompt,
  win: {
    zh: '礼帽先生什么也没看见。奶酪也没了。',
    en: 'The gentleman saw nothing. Nor will he see the cheese.',
    tw: '禮帽先生什麼也沒看見。起司也沒了。',
    ja: '紳士は何も見ていない。チーズももう見当たらない。',
    ko: '신사는 아무것도 못 봤다. 치즈도 못 볼 것이다.',
    de: 'Der Herr im Zylinder sah nichts. Den Käse sieht er auch nicht wieder.',
  },
  hint: {
    zh: '礼帽一冒出来，就躲到大东西后面，按住别动。透明的可不行。',
    en: 'When the hat comes up, hold a finger down behind something big. Ice and bubbles hide nobody.',
    tw: '禮帽一冒出來，就躲到大東西後面，按住別動。透明的可不行。',
    ja: '帽子が見えたら、大きな物の後ろで押したまま待とう。透ける物はだめ。',
    ko: '모자가 보이면 큰 물건 뒤에서 꾹 누르고 있어. 비치는 건 소용없어.',
    de: 'Hut in Sicht? Finger drauf, hinter etwas Großem. Eis und Seifenblasen verstecken niemanden.',
  },
} satisfies LevelWords;

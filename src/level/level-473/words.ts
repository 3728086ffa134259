/*
 * Holds the prompt, the win line and the hint for sorting the rubbish, each in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives away the one rule about order: the box is refused until its content is gone.
 */
export default {
  prompt: {
    zh: '帮忙分类。',
    en: 'Help her sort the rubbish.',
    tw: '幫忙分類。',
    ja: 'ごみの分別を手伝って。',
    ko: '분리수거를 도와줘.',
    de: 'Hilf ihr beim Mülltrennen.',
  },
  win: {
    zh: '垃圾也有自己的家。',
    en: 'Even rubbish has a home.',
    tw: '垃圾也有自己的家。',
    ja: 'ごみにも帰る家がある。',
    ko: '쓰레기도 제집이 있다.',
    de: 'Auch Müll hat ein Zuhause.',
  },
  hint: {
    zh: '盒子里还有东西呢。',
    en: 'There is something left in the box.',
    tw: '盒子裡還有東西呢。',
    ja: '容器の中、まだ残ってるよ。',
    ko: '그릇에 아직 뭐가 남았어.',
    de: 'In der Schale liegt noch etwas.',
  },
} satisfies LevelWords;

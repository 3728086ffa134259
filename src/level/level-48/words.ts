/*
 * Takes the shared texts for two glasses and puts its own win text over them. The spread has to
 * come first, or a shared win would replace this one.
 */
import friskingWords from '../../component/frisking/words';
import type { LevelWords } from '../../language/text';

export default {
  ...friskingWords.twoGlasses,
  win: {
    zh: '她今晚要演出，门票两升奶。',
    en: 'She plays tonight. Two litres at the door.',
    tw: '她今晚要演出，門票兩升奶。',
    ja: '今夜はライブ。入場料は牛乳二本。',
    ko: '오늘 밤 공연, 입장료는 우유 두 병.',
    de: 'Sie spielt heute Abend. Eintritt: zwei Liter.',
  },
} satisfies LevelWords;

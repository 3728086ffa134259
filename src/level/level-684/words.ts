/*
 * The texts of the apple level in six languages. The prompt names the ladybird as an obstacle, and
 * the hint about wings leads to touching her, which frees her apple for the stroke.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '一笔连起所有苹果。瓢虫那里过不去。',
    en: 'Join all the apples in one stroke. The ladybird is in the way.',
    tw: '一筆連起所有蘋果。瓢蟲那裡過不去。',
    ja: 'リンゴを一筆で全部つないで。テントウムシの所は通れない。',
    ko: '모든 사과를 한붓으로 이어 줘. 무당벌레는 지나갈 수 없어.',
    de: 'Verbinde alle Äpfel mit einem Strich. Über den Marienkäfer geht es nicht.',
  },
  win: {
    zh: '瓢虫去喝下午茶了。',
    en: 'The ladybird was about to leave anyway.',
    tw: '瓢蟲去喝下午茶了。',
    ja: 'テントウムシはお茶の時間。',
    ko: '무당벌레는 차 마시러 갔다.',
    de: 'Der Marienkäfer wollte sowieso gerade gehen.',
  },
  hint: {
    zh: '瓢虫有翅膀。',
    en: 'Ladybirds have wings.',
    tw: '瓢蟲有翅膀。',
    ja: 'テントウムシには羽がある。',
    ko: '무당벌레는 날개가 있어.',
    de: 'Marienkäfer haben Flügel.',
  },
} satisfies LevelWords;

/*
 * Texts of the level in six languages: the task, the line for the win and the hint. The hint
 * speaks of rain and leaves the tool unnamed. `satisfies` lets the type checker compare the object
 * with LevelWords.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '小姐姐想看到彩虹！',
    en: 'She would love to see a rainbow!',
    tw: '她想看到彩虹！',
    ja: '彼女は虹が見たいんだって！',
    ko: '무지개가 보고 싶대!',
    de: 'Sie möchte so gern einen Regenbogen sehen!',
  },
  win: {
    zh: '阳光加水，一滴颜料都不用。',
    en: 'Sunshine and water. No paint required.',
    tw: '陽光加水，一滴顏料都不用。',
    ja: '太陽と水だけ。絵の具はいりません。',
    ko: '햇빛과 물이면 된다. 물감은 필요 없다.',
    de: 'Sonne und Wasser. Ganz ohne Farbe.',
  },
  hint: {
    zh: '太阳出来了，就差一场雨。',
    en: 'The sun is out. Only the rain is missing.',
    tw: '太陽出來了，就差一場雨。',
    ja: '太陽は出ている。足りないのは雨だけ。',
    ko: '해는 떴고, 비만 있으면 돼.',
    de: 'Die Sonne scheint schon. Fehlt nur noch Regen.',
  },
} satisfies LevelWords;

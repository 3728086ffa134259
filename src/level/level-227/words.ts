/*
 * Holds the question, the winning line and the hint in six languages, which the prefab passes to
 * the level.
 */
import type { LevelWords } from '../../language/text';

/**
 * The satisfies clause has the compiler check the texts against LevelWords and still keeps their
 * exact type.
 */
export default {
  prompt: {
    zh: '怎样才能举起自己？',
    en: 'How can a strong man lift himself?',
    tw: '怎樣才能舉起自己？',
    ja: '自分を持ち上げるには？',
    ko: '자기 자신을 들려면?',
    de: 'Wie hebt er sich selbst hoch?',
  },
  win: {
    zh: '新的世界纪录：举起了自己。',
    en: 'New world record: himself.',
    tw: '新的世界紀錄：舉起了自己。',
    ja: '世界新記録：自分一人分。',
    ko: '세계 신기록: 나 하나.',
    de: 'Neuer Weltrekord: sich selbst.',
  },
  hint: {
    zh: '想上去，就往下拉。',
    en: 'To go up, pull down.',
    tw: '想上去，就往下拉。',
    ja: '上がりたければ、下へ引け。',
    ko: '올라가려면 아래로 당겨야지.',
    de: 'Wer hinauf will, muss nach unten ziehen.',
  },
} satisfies LevelWords;

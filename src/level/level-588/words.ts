/*
 * Adds a win line and the four texts of the battery warning to the shared prompt and hint.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * In the dialog, title stands on top, mode and left are its lines in that order, and close is its
 * button. The 10% is plain text in every language, tied to no real battery level.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '他比电池撑得久。',
    en: 'He lasts longer than any battery.',
    tw: '他比電池撐得久。',
    ja: '電池より長持ち。',
    ko: '배터리보다 오래 가네.',
    de: 'Er hält länger als jeder Akku.',
  },
  hint: skyLadderWords.hint,
  title: {
    zh: '电池电量不足',
    en: 'Battery low',
    tw: '電池電量不足',
    ja: 'バッテリー残量低下',
    ko: '배터리 부족',
    de: 'Akku schwach',
  },
  mode: {
    zh: '低电量模式',
    en: 'Low power mode',
    tw: '低電量模式',
    ja: '低電力モード',
    ko: '저전력 모드',
    de: 'Stromsparmodus',
  },
  left: {
    zh: '仅剩10%电量',
    en: '10% left',
    tw: '僅剩10%電量',
    ja: '残り10%',
    ko: '10% 남음',
    de: 'Noch 10 %',
  },
  close: {
    zh: '关闭',
    en: 'Close',
    tw: '關閉',
    ja: '閉じる',
    ko: '닫기',
    de: 'Zu',
  },
} satisfies LevelWords;

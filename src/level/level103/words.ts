/*
 * Holds what the sheet of people, tools and vehicles says before and after play, in six languages.
 * Its hint is the shared one for rows, not one of its own.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁用什么，开什么？',
    en: 'Who uses what, and drives what?',
    tw: '誰用什麼，開什麼？',
    ja: 'だれが何を使って、何に乗る？',
    ko: '누가 뭘 쓰고 뭘 탈까?',
    de: 'Wer braucht was und fährt womit?',
  },
  win: {
    zh: '上班不迟到。',
    en: 'Nobody is late for work.',
    tw: '上班不遲到。',
    ja: 'だれも遅刻しない。',
    ko: '아무도 지각 안 했어.',
    de: 'Niemand kommt zu spät zur Arbeit.',
  },
  hint: lineMatchingWords.rows,
} satisfies LevelWords;

/*
 * Adds a win line and the three texts of the notice to the shared prompt and hint.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * Title, text and when are passed to notice in that order, as plain strings; swapping two of them
 * would raise no type error, only show them in the wrong places.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '真朋友等得起。',
    en: 'Real friends can wait.',
    tw: '真朋友等得起。',
    ja: '本当の友だちは待ってくれる。',
    ko: '진짜 친구는 기다려 줘.',
    de: 'Echte Freunde können warten.',
  },
  hint: skyLadderWords.hint,
  title: {
    zh: '好友添加验证',
    en: 'Friend request',
    tw: '好友添加驗證',
    ja: '友だち申請',
    ko: '친구 신청',
    de: 'Freundschaftsanfrage',
  },
  text: {
    zh: '美女申请添加您为好友',
    en: 'A stranger wants to be your friend',
    tw: '美女申請添加您為好友',
    ja: '知らない人が友だちになりたがっています',
    ko: '모르는 사람이 친구가 되고 싶대요',
    de: 'Jemand will dein Freund sein',
  },
  when: {
    zh: '现在',
    en: 'now',
    tw: '現在',
    ja: '今',
    ko: '지금',
    de: 'jetzt',
  },
} satisfies LevelWords;

/*
 * Adds a win line and the three texts of the red envelope to the shared prompt and hint.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * The win lines differ on purpose in what the envelope holds, as the sum is fitted to the
 * language: one yuan in Chinese, one yen in Japanese, a thousand won in Korean.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '红包里是一块钱。',
    en: 'There was one coin in it.',
    tw: '紅包裡是一塊錢。',
    ja: '中身は一円だった。',
    ko: '봉투엔 천 원이 들어 있었어.',
    de: 'Es war eine Münze drin.',
  },
  hint: skyLadderWords.hint,
  from: {
    zh: '老爸发出的红包',
    en: 'A red envelope from Dad',
    tw: '老爸發出的紅包',
    ja: 'お父さんからのお年玉',
    ko: '아빠가 보낸 세뱃돈',
    de: 'Ein Geschenk von Papa',
  },
  wish: {
    zh: '生活愉快!',
    en: 'Enjoy yourself!',
    tw: '生活愉快!',
    ja: '楽しんでね！',
    ko: '즐겁게 지내렴!',
    de: 'Mach dir einen schönen Tag!',
  },
  open: {
    zh: '拆开',
    en: 'Open',
    tw: '拆開',
    ja: '開ける',
    ko: '열기',
    de: 'Öffnen',
  },
} satisfies LevelWords;

/*
 * Holds the texts of this level by language: the question, the line after the win, and a hint that
 * points to the steam.
 */
import type { LevelWords } from '../../language/text';

/**
 * The prompt asks what she does and leaves the cake for the wiped window to show.
 */
export default {
  prompt: {
    zh: '小姐姐在干嘛？',
    en: 'What is she doing in there?',
    tw: '她在幹嘛？',
    ja: '中で何をしているの？',
    ko: '안에서 뭘 하고 있을까?',
    de: 'Was macht sie da drin?',
  },
  win: {
    zh: '减肥明天开始。',
    en: 'The diet starts tomorrow.',
    tw: '減肥明天開始。',
    ja: 'ダイエットは明日から。',
    ko: '다이어트는 내일부터.',
    de: 'Die Diät fängt morgen an.',
  },
  hint: {
    zh: '窗上全是水汽。',
    en: 'The window is all steamed up.',
    tw: '窗上全是水氣。',
    ja: '窓がくもっている。',
    ko: '창문에 김이 서렸어.',
    de: 'Das Fenster ist ganz beschlagen.',
  },
} satisfies LevelWords;

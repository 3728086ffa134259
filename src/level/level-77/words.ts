/*
 * Holds the level's texts in six languages. The prefab hands over the whole object, and also takes
 * the zh texts of `come` and `sure` by key for the two speech bubbles.
 */
import type { LevelWords } from '../../language/text';

/**
 * With `satisfies` the shape is checked while the exact keys stay known, so a misspelt
 * `words.sure` fails to compile.
 */
export default {
  prompt: {
    zh: '谁会赢这场比赛？',
    en: 'Who will win this race?',
    tw: '誰會贏這場比賽？',
    ja: 'この勝負、勝つのはだれ？',
    ko: '이 경주에서 누가 이길까?',
    de: 'Wer gewinnt dieses Rennen?',
  },
  win: {
    zh: '慢慢来，火箭比较快。',
    en: 'Slow and steady wins. The rocket helps.',
    tw: '慢慢來，火箭比較快。',
    ja: 'コツコツが大事。ロケットも大事。',
    ko: '꾸준함이 이긴다. 로켓도 거들었다.',
    de: 'Wer langsam geht, gewinnt. Mit Rakete.',
  },
  hint: {
    zh: '一个被拴住了，一个藏了东西。',
    en: 'One is held back. One hides something.',
    tw: '一個被拴住了，一個藏了東西。',
    ja: 'つながれている子と、何か隠している子がいる。',
    ko: '하나는 묶여 있고, 하나는 뭔가 숨겼어.',
    de: 'Einer hängt fest. Einer versteckt etwas.',
  },
  come: {
    zh: '放马过来！',
    en: 'Bring it on!',
    tw: '放馬過來！',
    ja: 'かかってこい！',
    ko: '덤벼 봐!',
    de: 'Na, komm schon!',
  },
  sure: {
    zh: '我肯定赢你。',
    en: "I'll beat you.",
    tw: '我肯定贏你。',
    ja: '勝つのはぼくだよ。',
    ko: '내가 꼭 이겨.',
    de: 'Dich schlage ich.',
  },
} satisfies LevelWords;

/*
 * Holds the level's prompt, winning line and hint in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The check against LevelWords happens at compile time and leaves the exact type of the object
 * intact, so a text of the wrong form does not build.
 */
export default {
  prompt: {
    zh: '帮他停下！',
    en: 'Help him stop!',
    tw: '幫他停下！',
    ja: '彼を止めてあげて！',
    ko: '그를 멈춰 줘!',
    de: 'Hilf ihm anzuhalten!',
  },
  win: {
    zh: '本想跑五公里，结果跑了五百圈。',
    en: 'He had planned one lap. It was five hundred.',
    tw: '本想跑五公里，結果跑了五百圈。',
    ja: '予定は一周。走ったのは五百周。',
    ko: '한 바퀴만 뛰려고 했는데.',
    de: 'Geplant war eine Runde. Es wurden fünfhundert.',
  },
  hint: {
    zh: '矮的他一跳就过去了，再画高一点。',
    en: 'He simply jumps over low things. Aim higher.',
    tw: '矮的他一跳就過去了，再畫高一點。',
    ja: '低いものは跳びこえてしまう。もっと高く。',
    ko: '낮은 건 훌쩍 뛰어넘어. 더 높게 그려 봐.',
    de: 'Über Niedriges springt er einfach. Also höher.',
  },
} satisfies LevelWords;

/*
 * Holds the prompt, the win line and the hint of the feather level, each in six languages and none
 * of them shared with another level.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint matches the rules, where the gauge sinks a little all the time until the level is won.
 */
export default {
  prompt: {
    zh: '用羽毛逗他笑。',
    en: 'Make him laugh with the feather.',
    tw: '用羽毛逗他笑。',
    ja: '羽根で彼を笑わせて。',
    ko: '깃털로 그를 웃겨 봐.',
    de: 'Bring ihn mit der Feder zum Lachen.',
  },
  win: {
    zh: '他站了二十年岗，第一次笑出声。',
    en: 'Twenty years on guard. This was his first giggle.',
    tw: '他站了二十年崗，第一次笑出聲。',
    ja: '勤続20年、はじめての大笑い。',
    ko: '근무 20년 만에 첫 웃음이다.',
    de: 'Zwanzig Jahre Wache. Sein erstes Kichern.',
  },
  hint: {
    zh: '别停，他一歇就忍住了。',
    en: "Don't stop, or he gets a grip on himself.",
    tw: '別停，他一歇就忍住了。',
    ja: '休むと、こらえてしまう。',
    ko: '멈추면 다시 꾹 참아 버려.',
    de: 'Nicht aufhören, sonst fängt er sich wieder.',
  },
} satisfies LevelWords;

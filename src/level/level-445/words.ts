/*
 * Prompt, win line and hint in six languages. The hint points at the glints, which give away where
 * the keys lie, without naming the keys or the glass; a translation should keep that secret too.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '解救所有人质！',
    en: 'Set them all free!',
    tw: '把牠們都放出來！',
    ja: 'みんなを逃がしてあげて！',
    ko: '모두 풀어 줘!',
    de: 'Lass alle frei!',
  },
  win: {
    zh: '胡萝卜和坚果，今晚我请。',
    en: 'Carrots and nuts are on them tonight.',
    tw: '紅蘿蔔和堅果，今晚他們請。',
    ja: '今夜はニンジンとナッツでお祝い。',
    ko: '오늘 밤은 당근과 견과류로 한턱낸다.',
    de: 'Heute Abend gibt es Möhren und Nüsse für alle.',
  },
  hint: {
    zh: '会发光的，不都是星星。',
    en: 'Not everything that twinkles is a star.',
    tw: '會發光的，不都是星星。',
    ja: '光るものが、みんな星とは限らない。',
    ko: '반짝인다고 다 별은 아니야.',
    de: 'Nicht alles, was funkelt, ist ein Stern.',
  },
} satisfies LevelWords;

/*
 * Holds the texts of the toy in six languages, checked against LevelWords. Prompt and hint both
 * describe the slide, since the rules listen to move and end on a pod.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '滑一滑，剥豌豆',
    en: 'Slide to pop the peas',
    tw: '滑一滑，剝豌豆',
    ja: 'なぞって豆をむこう',
    ko: '쓸어서 콩을 까 봐',
    de: 'Streich die Erbsen heraus',
  },
  win: {
    zh: '豌豆剥不完。',
    en: 'There are always more peas.',
    tw: '豌豆剝不完。',
    ja: '豆は尽きない。',
    ko: '콩은 끝이 없다.',
    de: 'Es gibt immer mehr Erbsen.',
  },
  hint: {
    zh: '手指从豆荚上滑过去。',
    en: 'Slide a finger along the pod.',
    tw: '手指從豆莢上滑過去。',
    ja: 'さやの上を指でなぞろう。',
    ko: '콩깍지를 손가락으로 쓸어 봐.',
    de: 'Streich mit dem Finger über die Schote.',
  },
} satisfies LevelWords;

/*
 * Holds the texts of the mummy level in six languages. The prompt is the shared one for a
 * disguise, while the hint spells out the whole rule: hold to unwind, let go at the "!", wait for
 * the guard.
 */
import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

/**
 * The win line tells of the crown that the scene shows once the thief is unwound.
 */
export default {
  prompt: looseThreadWords.disguise,
  win: {
    zh: '失踪的王冠也找到了。',
    en: 'And there is the missing crown.',
    tw: '失蹤的王冠也找到了。',
    ja: '消えた王冠も、ここにあった。',
    ko: '사라진 왕관도 여기 있었네.',
    de: 'Und da ist ja auch die verschwundene Krone.',
  },
  hint: {
    zh: '按住扯绷带。见感叹号松手，等保安看完再扯。',
    en: 'Hold to unwind the bandage. Let go at the "!", and wait until the guard has looked.',
    tw: '按住扯繃帶。見驚嘆號鬆手，等保全看完再扯。',
    ja: '押すと包帯がほどける。「！」で離し、警備員が見終わるまで待とう。',
    ko: '누르면 붕대가 풀려. "!"에 놓고, 경비원이 다 볼 때까지 기다려.',
    de: 'Halten wickelt ab. Lass beim „!“ los und warte, bis der Wärter geschaut hat.',
  },
} satisfies LevelWords;

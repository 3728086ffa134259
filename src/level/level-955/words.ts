/*
 * Holds the thumb piano's prompt, win and hint texts in six languages. The wording asks for
 * strumming or sliding, not tapping, because a tine sounds only when a finger moves across its
 * zone.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '拨一拨，没有错音',
    en: 'Strum it. No note is wrong',
    tw: '撥一撥，沒有錯音',
    ja: 'なでてみて、まちがった音はない',
    ko: '쓸어 봐, 틀린 음은 없어',
    de: 'Streich darüber: Falsche Töne gibt es nicht',
  },
  win: {
    zh: '拇指也想学音乐。',
    en: 'Even thumbs have talent.',
    tw: '拇指也想學音樂。',
    ja: '親指にも才能がある。',
    ko: '엄지에게도 재능이 있다.',
    de: 'Auch Daumen haben Talent.',
  },
  hint: {
    zh: '手指从琴键上滑过去。',
    en: 'Slide across the tines.',
    tw: '手指從琴鍵上滑過去。',
    ja: '鍵盤を指でなでて。',
    ko: '건반 위를 쓸어 봐.',
    de: 'Streich über die Zungen.',
  },
} satisfies LevelWords;

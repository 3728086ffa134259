/*
 * Holds this level's wording in six languages; the hint blames the long train, which is what has
 * to be rubbed out.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line jokes that the train has polished the floor. The dress that fits is the tutu, which
 * comes to light when the train is gone.
 */
export default {
  prompt: {
    zh: '一笔擦掉，让她跳舞。',
    en: 'Rub it away in one stroke: let her dance.',
    tw: '一筆擦掉，讓她跳舞。',
    ja: 'ひと筆で消して、踊らせてあげよう。',
    ko: '한 번에 지워서 춤추게 해 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Lass sie tanzen.',
  },
  win: {
    zh: '裙摆刚好，地板也擦亮了。',
    en: 'The dress fits. And the floor has never been cleaner.',
    tw: '裙襬剛好，地板也擦亮了。',
    ja: 'すそはぴったり。床もぴかぴか。',
    ko: '치마 길이도 딱, 바닥도 반짝.',
    de: 'Das Kleid passt. Und der Boden glänzt.',
  },
  hint: {
    zh: '裙摆太长，一步也迈不开。',
    en: 'With a train like that she can only fall over it.',
    tw: '裙襬太長，一步也邁不開。',
    ja: 'すそが長すぎて、一歩も踏み出せない。',
    ko: '치맛자락이 너무 길어 한 발짝도 못 떼.',
    de: 'Über so eine Schleppe kann man nur stolpern.',
  },
} satisfies LevelWords;

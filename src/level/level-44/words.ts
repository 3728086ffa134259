/*
 * Holds the texts of the clock level in six languages, all its own. The hint points at the short
 * hand, since at half past the hour it belongs between two numbers.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '校准时钟。',
    en: 'Set the clock for dinner.',
    tw: '校準時鐘。',
    ja: '時計を合わせて。',
    ko: '시계를 맞춰 줘.',
    de: 'Stell die Uhr.',
  },
  win: {
    zh: '布谷！饭好了。',
    en: 'Cuckoo! Dinner is ready.',
    tw: '布穀！飯好了。',
    ja: 'カッコー！ごはんだよ。',
    ko: '뻐꾹! 밥 먹자.',
    de: 'Kuckuck! Essen ist fertig.',
  },
  hint: {
    zh: '七点半的时候，短针站在哪里？',
    en: 'Where is the short hand at half past seven?',
    tw: '七點半的時候，短針站在哪裡？',
    ja: '七時半、短い針はどこ？',
    ko: '일곱 시 반이면 짧은바늘은 어디 있지?',
    de: 'Wo steht der kurze Zeiger um halb acht?',
  },
} satisfies LevelWords;

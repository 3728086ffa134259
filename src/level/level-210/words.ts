/*
 * Holds the texts of the level in six languages. The winning line names the alarm clock, the last
 * of the thief's things to come out, so it has to change if that list does.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁是小偷？',
    en: 'Who is the thief?',
    tw: '誰是小偷？',
    ja: 'どろぼうはだれ？',
    ko: '도둑은 누구?',
    de: 'Wer ist der Dieb?',
  },
  win: {
    zh: '他说都是捡来的，连闹钟也是。',
    en: 'He says he found it all. Even the alarm clock.',
    tw: '他說都是撿來的，連鬧鐘也是。',
    ja: '全部拾ったそうです。目覚まし時計まで。',
    ko: '전부 주웠대요. 알람 시계까지도.',
    de: 'Alles nur gefunden, sagt er. Auch den Wecker.',
  },
  hint: {
    zh: '口袋很深，多掏几次。',
    en: 'Pockets run deep. Keep digging.',
    tw: '口袋很深，多掏幾次。',
    ja: 'ポケットは深い。何度でも探ろう。',
    ko: '주머니는 깊어. 계속 꺼내 봐.',
    de: 'Taschen sind tief. Grab weiter.',
  },
} satisfies LevelWords;

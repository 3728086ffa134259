/*
 * Supplies the prompt, the winning line and the hint of the sofa level in six languages. The hint
 * spells out what the level enforces: outwards, and one cushion for each touch.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '给狗狗腾个地方。',
    en: 'Make room for the dog.',
    tw: '給狗狗騰個地方。',
    ja: '犬の場所をあけてあげて。',
    ko: '강아지 자리를 만들어 줘.',
    de: 'Mach Platz für den Hund.',
  },
  win: {
    zh: '沙发现在归它了。',
    en: 'It is his sofa now.',
    tw: '沙發現在歸牠了。',
    ja: '今日からここは犬のソファ。',
    ko: '이제 소파는 강아지 거야.',
    de: 'Das Sofa gehört jetzt ihm.',
  },
  hint: {
    zh: '靠垫要往两边拉，一次一个。',
    en: 'Pull the cushions outwards, one at a time.',
    tw: '靠墊要往兩邊拉，一次一個。',
    ja: 'クッションを一つずつ外側へ引こう。',
    ko: '쿠션을 하나씩 바깥쪽으로 당겨 봐.',
    de: 'Zieh die Kissen nach außen, eins nach dem anderen.',
  },
} satisfies LevelWords;

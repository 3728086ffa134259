/*
 * Holds the request, the closing line and the hint for the pipes in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint gives the order in which the rules light the pipes: one that lies right stays dark
 * until all before it do, too.
 */
export default {
  prompt: {
    zh: '接通水管。',
    en: 'Get the water running.',
    tw: '接通水管。',
    ja: '水道管をつなげ。',
    ko: '수도관을 연결해 줘.',
    de: 'Bring das Wasser zum Laufen.',
  },
  win: {
    zh: '水费单已寄出。',
    en: 'The water bill is in the post.',
    tw: '水費單已寄出。',
    ja: '水道代の請求書を送りました。',
    ko: '수도 요금 고지서를 보냈습니다.',
    de: 'Die Wasserrechnung ist unterwegs.',
  },
  hint: {
    zh: '从水龙头开始，一节一节往下接。',
    en: 'Start at the tap and follow the water.',
    tw: '從水龍頭開始，一節一節往下接。',
    ja: '蛇口から順番につないでいこう。',
    ko: '수도꼭지부터 하나씩 이어 봐.',
    de: 'Fang am Hahn an und folge dem Wasser.',
  },
} satisfies LevelWords;

/*
 * Holds question, closing line, hint and the performer's thanks in six languages. The thanks stays
 * English in both Chinese versions, and the prefab puts that wording into the bubble.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '哪个雕像是真人扮演的？',
    en: 'Which statue is a real person?',
    tw: '哪個雕像是真人扮演的？',
    ja: '人間が化けている像はどれ？',
    ko: '어느 동상이 진짜 사람일까?',
    de: 'Welche Statue ist ein Mensch?',
  },
  win: {
    zh: '石头从来不说谢谢。',
    en: 'Stone never says thank you.',
    tw: '石頭從來不說謝謝。',
    ja: '石はお礼を言わない。',
    ko: '돌은 고맙다는 말을 안 한다.',
    de: 'Stein bedankt sich nie.',
  },
  hint: {
    zh: '站一天不动，图的是什么？',
    en: 'Why would anyone stand still all day?',
    tw: '站一天不動，圖的是什麼？',
    ja: '一日中じっと立っているのは、何のため？',
    ko: '하루 종일 가만히 서 있는 이유가 뭘까?',
    de: 'Wofür steht jemand den ganzen Tag still?',
  },
  thanks: {
    zh: 'Thank you',
    en: 'Thank you',
    tw: 'Thank you',
    ja: 'ありがとう',
    ko: '고마워요',
    de: 'Danke schön',
  },
} satisfies LevelWords;

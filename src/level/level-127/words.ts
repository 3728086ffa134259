/*
 * Holds the task, the winning line and the hint of level 127 in six languages; the hint names the
 * two clues by which couples are told apart, clothes and age.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '将夫妻配对。',
    en: 'Who is married to whom?',
    tw: '將夫妻配對。',
    ja: 'だれとだれが夫婦？',
    ko: '누가 누구랑 부부일까?',
    de: 'Wer ist mit wem verheiratet?',
  },
  win: {
    zh: '金婚快乐，新婚也快乐！',
    en: 'Some for fifty years, some for five minutes.',
    tw: '金婚快樂，新婚也快樂！',
    ja: '五十年の夫婦も、五分の夫婦も。',
    ko: '오십 년 된 부부도, 오 분 된 부부도.',
    de: 'Manche seit fünfzig Jahren, manche seit fünf Minuten.',
  },
  hint: {
    zh: '看看他们的打扮和年纪。',
    en: 'Look at what they wear, and how old they are.',
    tw: '看看他們的打扮和年紀。',
    ja: '服と年をよく見て。',
    ko: '옷차림과 나이를 잘 봐.',
    de: 'Achte auf Kleidung und Alter.',
  },
} satisfies LevelWords;

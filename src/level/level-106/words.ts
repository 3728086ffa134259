import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁和谁正好相反？',
    en: 'Opposites attract.',
    tw: '誰和誰正好相反？',
    ja: '正反対なのは、だれとだれ？',
    ko: '정반대는 누구랑 누구?',
    de: 'Gegensätze ziehen sich an.',
  },
  win: {
    zh: '差得越远，处得越好。',
    en: 'The more different, the better they get on.',
    tw: '差得越遠，處得越好。',
    ja: '違うほど仲よし。',
    ko: '다를수록 잘 지내.',
    de: 'Je verschiedener, desto besser.',
  },
  hint: {
    zh: '左边一张，右边一张，用手指连起来。',
    en: 'One on the left, one on the right: join them with a finger.',
    tw: '左邊一張，右邊一張，用手指連起來。',
    ja: '左と右を一枚ずつ、指でつなごう。',
    ko: '왼쪽 하나, 오른쪽 하나를 손가락으로 이어.',
    de: 'Links eins, rechts eins: Verbinde sie mit dem Finger.',
  },
} satisfies LevelWords;

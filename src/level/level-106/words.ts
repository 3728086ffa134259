/*
 * Words the task of matching opposites and its closing line in six languages. The hint is the line
 * matching component's shared one, so a change there shows here too.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁和谁正好相反？',
    en: 'Opposites attract.',
    tw: '誰和誰正好相反？',
    ja: '正反対なのは、どれとどれ？',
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
  hint: lineMatchingWords.sides,
} satisfies LevelWords;

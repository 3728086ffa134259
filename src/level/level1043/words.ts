/*
 * Holds the prompt, closing line and hint in six languages. The hint says that each reader needs a
 * mark, crosses included, and names the two signs that set the right one apart: a straight back,
 * and eyes well away from the book.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '对下面的姿势做出判断',
    en: 'Who reads the right way? Mark them all.',
    tw: '對下面的姿勢做出判斷',
    ja: '読書の姿勢を判定しよう。',
    ko: '책 읽는 자세를 판정해 줘',
    de: 'Wer liest hier richtig?',
  },
  win: {
    zh: '你现在坐直了吧？',
    en: 'And now you sit up straight, too.',
    tw: '你現在坐直了吧？',
    ja: '今、背筋を伸ばしたでしょ？',
    ko: '방금 허리 폈지?',
    de: 'Und jetzt sitzt auch du gerade.',
  },
  hint: {
    zh: '要给每个人打分。谁的背最直，眼睛离书也够远？',
    en: 'Each needs a mark. Whose back is straight, with the book not at the nose?',
    tw: '要給每個人打分。誰的背最直，眼睛離書也夠遠？',
    ja: '全員に判定を。背筋が伸びて、本から目が離れているのは？',
    ko: '모두에게 표시를 해 줘. 허리가 곧고 눈이 책에서 먼 사람은?',
    de: 'Jeder braucht ein Zeichen. Wer sitzt gerade, mit Abstand zum Buch?',
  },
} satisfies LevelWords;

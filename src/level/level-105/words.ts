/*
 * Provides the question about lost things and its closing line in six languages, and takes the
 * hint from the line matching component's own words instead of writing one.
 */
import lineMatchingWords from '../../component/line-matching/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁丢了什么？',
    en: 'Who lost what?',
    tw: '誰丟了什麼？',
    ja: 'だれの落とし物？',
    ko: '누가 뭘 잃어버렸지?',
    de: 'Wer hat was verloren?',
  },
  win: {
    zh: '下次记得收好。',
    en: 'Next time, hold on to it.',
    tw: '下次記得收好。',
    ja: '次はなくさないで。',
    ko: '다음엔 잘 챙겨.',
    de: 'Nächstes Mal besser aufpassen.',
  },
  hint: lineMatchingWords.sides,
} satisfies LevelWords;

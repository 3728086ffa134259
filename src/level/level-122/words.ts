/*
 * Reuses the suitcase component's prompt and adds the win line and the hint for this case.
 */
import suitcaseWords from '../../component/suitcase/words';
import type { LevelWords } from '../../language/text';

/**
 * The Chinese hint moves the T-shirt to the right, which fits `solve` but not `also`, where the
 * umbrella stands on the right.
 */
export default {
  prompt: suitcaseWords.prompt,
  win: {
    zh: '刺猬也去露营，气垫床很紧张。',
    en: 'The hedgehog is coming, too. The air bed is nervous.',
    tw: '刺蝟也去露營，充氣床很緊張。',
    ja: 'ハリネズミも同行。エアマットが心配だ。',
    ko: '고슴도치도 함께 간다. 에어 매트가 떨고 있다.',
    de: 'Der Igel kommt mit. Die Luftmatratze ist nervös.',
  },
  hint: {
    zh: '雨伞靠边站好，T恤往右挪。',
    en: 'The umbrella stands at the edge, the T-shirt beside it.',
    tw: '雨傘靠邊站好，T恤往右挪。',
    ja: '傘は端に立てて、Tシャツは右へ。',
    ko: '우산은 가장자리에 세우고 티셔츠는 오른쪽으로.',
    de: 'Stell den Schirm an den Rand, das T-Shirt rückt nach rechts.',
  },
} satisfies LevelWords;

import suitcaseWords from '../../component/suitcase/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: suitcaseWords.prompt,
  win: {
    zh: '刺猬留下来看家。',
    en: 'The hedgehog is staying to water the plants.',
    tw: '刺蝟留下來看家。',
    ja: 'ハリネズミは留守番係。',
    ko: '고슴도치는 집을 보기로 했다.',
    de: 'Der Igel bleibt da und gießt die Blumen.',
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

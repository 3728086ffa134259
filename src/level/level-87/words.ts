/*
 * Holds the task, the closing line and the hint in six languages. The prompt only says who needs
 * help; the hint gives away what wins in the rules, which is snow on the raccoons and not on her.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '救救她。',
    en: 'Save her.',
    tw: '救救她。',
    ja: '彼女を助けて。',
    ko: '어서 구해 줘.',
    de: 'Rette sie.',
  },
  win: {
    zh: '浣熊跑了，馅饼还热着。',
    en: 'The raccoons are gone. The pie is still warm.',
    tw: '浣熊跑了，派還熱著。',
    ja: 'アライグマは退散。パイはまだあつあつ。',
    ko: '너구리는 도망갔고, 파이는 아직 따끈해.',
    de: 'Die Waschbären sind weg. Der Kuchen ist noch warm.',
  },
  hint: {
    zh: '雪要落在浣熊头上，别落在她头上。',
    en: 'The snow should land on the raccoons, not on her.',
    tw: '雪要落在浣熊頭上，別落在她頭上。',
    ja: '雪はアライグマの上へ。彼女の上には落とさないで。',
    ko: '눈은 너구리 머리 위로. 그녀 머리 위로는 말고.',
    de: 'Der Schnee soll auf die Waschbären fallen, nicht auf sie.',
  },
} satisfies LevelWords;

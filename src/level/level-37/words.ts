/*
 * Takes the prompt from the consultation's common words and adds a win line and a hint of its own,
 * in six languages. The hint describes the neck bone that the prefab draws beside the row.
 */
import consultationWords from '../../component/consultation/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: consultationWords.prompt,
  win: {
    zh: '落枕了，一米八那么长。',
    en: 'A stiff neck. All two metres of it.',
    tw: '落枕了，一百八十公分那麼長。',
    ja: '寝ちがえた。二メートルぶん。',
    ko: '목이 삐끗했어. 2미터나.',
    de: 'Steifer Hals. Zwei Meter davon.',
  },
  hint: {
    zh: '她的骨头排着队，有一块插队了。',
    en: "Her bones stand in line. One of them doesn't.",
    tw: '她的骨頭排著隊，有一塊插隊了。',
    ja: '骨が一列にならぶ中、はみ出したのがひとつ。',
    ko: '뼈가 줄을 섰는데 하나가 삐져나왔어.',
    de: 'Ihre Knochen stehen Schlange. Einer tanzt aus der Reihe.',
  },
} satisfies LevelWords;

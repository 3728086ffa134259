/*
 * Borrows its prompt from the shaving component, so a change there shows up here too; only the win
 * line and the hint belong to this level, in six languages.
 */
import shavingWords from '../../component/shaving/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: shavingWords.prompt,
  win: {
    zh: '剃下来的毛，正好织双袜子穿回去。',
    en: 'The wool made a nice pair of socks. For her legs.',
    tw: '剃下來的毛，正好織雙襪子穿回去。',
    ja: 'そった毛は、あったかい靴下になった。',
    ko: '밀어낸 털로 양말을 짜서 다시 신었다.',
    de: 'Aus der Wolle wurden Strümpfe. Gegen kalte Beine.',
  },
  hint: {
    zh: '拿起剃刀，从上剃到下。',
    en: 'Take the razor all the way down.',
    tw: '拿起剃刀，從上剃到下。',
    ja: 'カミソリで、上から下まで。',
    ko: '면도기로 위에서 아래까지.',
    de: 'Mit dem Rasierer, von oben bis unten.',
  },
} satisfies LevelWords;

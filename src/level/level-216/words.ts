/*
 * Takes the prompt from the shaving component and adds its own win line and hint in six languages.
 * The hint points to the picture on the wall, which explains the pompons.
 */
import shavingWords from '../../component/shaving/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: shavingWords.prompt,
  win: {
    zh: '毛可以剃，尊严要留着。',
    en: 'The fur may go. Her dignity stays.',
    tw: '毛可以剃，尊嚴要留著。',
    ja: '毛はそっても、誇りは残す。',
    ko: '털은 밀어도 자존심은 남긴다.',
    de: 'Das Fell darf weg. Die Würde bleibt.',
  },
  hint: {
    zh: '看看墙上：那两个毛球是故意留的。',
    en: 'Look at the wall: the pompoms are meant to stay.',
    tw: '看看牆上：那兩個毛球是故意留的。',
    ja: '壁の写真を見て。あのポンポンは残すもの。',
    ko: '벽을 봐. 저 방울은 일부러 남긴 거야.',
    de: 'Schau an die Wand: Die Bommel gehören so.',
  },
} satisfies LevelWords;

/*
 * Holds this level's wording in six languages; the hint carries both conditions that isEnough()
 * checks, the puddle gone and the flowers spared.
 */
import type { LevelWords } from '../../language/text';

/**
 * The win line may say that it is still raining because show() takes away the puddle and leaves
 * the cloud and the rain alone.
 */
export default {
  prompt: {
    zh: '一笔擦掉，让他去见她。',
    en: 'Rub it away in one stroke: bring them together.',
    tw: '一筆擦掉，讓他去見她。',
    ja: 'ひと筆で消して、二人を会わせよう。',
    ko: '한 번에 지워서 둘을 만나게 해 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Bring sie zusammen.',
  },
  win: {
    zh: '雨还在下，没人在意。',
    en: 'It is still raining. Nobody has noticed.',
    tw: '雨還在下，沒人在意。',
    ja: '雨はまだ降っている。だれも気にしていない。',
    ko: '비는 아직 온다. 아무도 신경 안 쓴다.',
    de: 'Es regnet noch. Das merkt hier keiner.',
  },
  hint: {
    zh: '挡路的不是雨，是水坑。花要留着。',
    en: 'The rain is not in his way. The puddle is. Spare the flowers.',
    tw: '擋路的不是雨，是水坑。花要留著。',
    ja: 'じゃまなのは雨じゃなくて水たまり。花は残してね。',
    ko: '길을 막는 건 비가 아니라 웅덩이야. 꽃은 남겨 둬.',
    de: 'Nicht der Regen ist im Weg, sondern die Pfütze. Lass die Blumen stehen.',
  },
} satisfies LevelWords;

/*
 * Supplies the level's texts in six languages; win line and hint are its own, the prompt is
 * shared.
 */
import klotskiWords from '../../component/klotski/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint names the mouse, so it fits only while the rescued piece is one.
 */
export default {
  prompt: klotskiWords.prompt,
  win: {
    zh: '鳄鱼说：下次再来玩。',
    en: 'The crocodile says: come back any time.',
    tw: '鱷魚說：下次再來玩。',
    ja: 'ワニ「また遊びに来てね」',
    ko: '악어: 또 놀러 와.',
    de: 'Das Krokodil sagt: Komm bald wieder.',
  },
  hint: {
    zh: '小老鼠也可以先退一步，给别人让让路。',
    en: 'The mouse may step back, too, and let others pass.',
    tw: '小老鼠也可以先退一步，給別人讓讓路。',
    ja: 'こねずみも一歩下がって、道をゆずろう。',
    ko: '아기 쥐도 한발 물러나 길을 비켜 줄 수 있어.',
    de: 'Auch die Maus kann zurückweichen und andere vorbeilassen.',
  },
} satisfies LevelWords;

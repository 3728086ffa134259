/*
 * Holds the winning line and the hint for the moon chase in six languages; the prompt comes from
 * the hide-and-seek component.
 */
import hideAndSeekWords from '../../component/hide-and-seek/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint speaks of a saucer, so it has to match the seeker that the prefab's `catID` selects.
 */
export default {
  prompt: hideAndSeekWords.prompt,
  win: {
    zh: '月亮是奶酪做的。现已证实。',
    en: 'So the moon is made of cheese. Confirmed.',
    tw: '月亮是起司做的。現已證實。',
    ja: '月はチーズだった。確認済み。',
    ko: '달은 치즈였다. 직접 확인함.',
    de: 'Der Mond ist aus Käse. Amtlich bestätigt.',
  },
  hint: {
    zh: '飞碟一露头，就找个大家伙躲好，按住别动。',
    en: 'When the saucer shows up, hold a finger down behind something big.',
    tw: '飛碟一露頭，就找個大傢伙躲好，按住別動。',
    ja: '円盤が見えたら、大きな物の後ろで押したまま待とう。',
    ko: '비행접시가 나타나면 큰 물건 뒤에서 꾹 누르고 있어.',
    de: 'Untertasse in Sicht? Finger drauf, hinter etwas Großem.',
  },
} satisfies LevelWords;

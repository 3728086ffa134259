/*
 * Takes the prompt from the shared colouring words and adds its own win line and hint. The hint
 * holds as long as the smallest pane in prefab.ts, 200 by 160, is the one for the middle.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: coloringWords.prompt,
  win: {
    zh: '你盯着石头看，石头也在看你。',
    en: 'You were looking at the rock. The rock was looking at you.',
    tw: '你盯著石頭看，石頭也在看你。',
    ja: '岩を見ていたら、岩もこちらを見ていた。',
    ko: '바위를 보고 있었는데, 바위도 나를 보고 있었다.',
    de: 'Du hast den Stein angeschaut. Der Stein dich auch.',
  },
  hint: {
    zh: '最小的那块放中间，其他的围着它摆。',
    en: 'The smallest pane belongs in the middle. The others go round it.',
    tw: '最小的那塊放中間，其他的圍著它擺。',
    ja: 'いちばん小さいガラスを真ん中に。残りはその周りに。',
    ko: '가장 작은 유리는 가운데, 나머지는 그 둘레에.',
    de: 'Die kleinste Scheibe gehört in die Mitte, die anderen drum herum.',
  },
} satisfies LevelWords;

/*
 * Gives the level its own winning line and hint, and borrows the prompt from the shared colouring
 * words, so changing the prompt there changes it here too.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint tells the solution that follows from the pane sizes in the prefab: tall pane at the
 * right edge, the wide ones to its left.
 */
export default {
  prompt: coloringWords.prompt,
  win: {
    zh: '春天来了。画家说是他的功劳。',
    en: 'Spring is here. The painter takes all the credit.',
    tw: '春天來了。畫家說是他的功勞。',
    ja: '春が来た。画家は自分の手柄だと言っている。',
    ko: '봄이 왔다. 화가는 자기 덕이라고 한다.',
    de: 'Es ist Frühling. Der Maler sagt, das war er.',
  },
  hint: {
    zh: '高的那块靠最右，另外两块放它左边。',
    en: 'Tall pane to the right edge, the others beside it.',
    tw: '高的那塊靠最右，另外兩塊放它左邊。',
    ja: '縦長の一枚は右端へ。残りの二枚はその左に。',
    ko: '긴 유리는 오른쪽 끝에, 나머지 둘은 그 왼쪽에 놓아 줘.',
    de: 'Hohe Scheibe ganz rechts, die anderen daneben.',
  },
} satisfies LevelWords;

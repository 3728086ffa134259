/*
 * Holds the texts of the flamingo level in six languages. The prompt is shared with other thread
 * levels; the hint tells of the second pull, since the thread stops after the legs.
 */
import looseThreadWords from '../../component/loose-thread/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: looseThreadWords.prompt,
  win: {
    zh: '海边三十五度，奶奶还是怕她冷。',
    en: 'It is 35 degrees. Her gran still thinks she is cold.',
    tw: '海邊三十五度，奶奶還是怕她冷。',
    ja: '気温35度。おばあちゃんはまだ心配。',
    ko: '35도인데, 할머니는 아직도 추울까 봐 걱정이다.',
    de: '35 Grad am Strand. Ihre Oma findet das frisch.',
  },
  hint: {
    zh: '往下拉，拉到底，再拉一次。',
    en: 'Pull down. And when it stops, pull again.',
    tw: '往下拉，拉到底，再拉一次。',
    ja: '下に引く。止まったら、もう一度。',
    ko: '아래로 당겨. 멈추면 한 번 더.',
    de: 'Nach unten ziehen. Und dann noch einmal.',
  },
} satisfies LevelWords;

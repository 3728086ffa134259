/*
 * Holds the three texts of the torn heart's level in six languages. The win line speaks of the
 * beating that the prefab's clip shows at that moment.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '谁来补好这颗心？',
    en: 'Who can mend this heart?',
    tw: '誰來補好這顆心？',
    ja: 'この心を直してあげて。',
    ko: '이 마음을 고쳐 줄래?',
    de: 'Wer heilt dieses Herz?',
  },
  win: {
    zh: '跳得比以前还响。',
    en: 'It beats louder than before.',
    tw: '跳得比以前還響。',
    ja: '前より大きく鳴っている。',
    ko: '전보다 더 크게 뛰네.',
    de: 'Es schlägt lauter als vorher.',
  },
  hint: {
    zh: '把碎片拼在一起。',
    en: 'Bring the pieces together.',
    tw: '把碎片拼在一起。',
    ja: 'かけらを合わせよう。',
    ko: '조각을 맞춰 봐.',
    de: 'Füg die Scherben zusammen.',
  },
} satisfies LevelWords;

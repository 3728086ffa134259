/*
 * Supplies the task, the praise and the hint in six languages. The hint holds because the cards
 * lie open until the first apple is taken, and the rest then turn face down.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找出所有苹果图案。',
    en: 'Find all the apples.',
    tw: '找出所有蘋果圖案。',
    ja: 'りんごを全部見つけて。',
    ko: '사과를 모두 찾아.',
    de: 'Finde alle Äpfel.',
  },
  win: {
    zh: '记性真好。',
    en: 'What a memory!',
    tw: '記性真好。',
    ja: 'すごい記憶力。',
    ko: '기억력 좋네.',
    de: 'Was für ein Gedächtnis!',
  },
  hint: {
    zh: '点之前，先记住它们在哪儿。',
    en: 'Remember where they are before you tap.',
    tw: '點之前，先記住它們在哪裡。',
    ja: 'タップする前に場所を覚えよう。',
    ko: '누르기 전에 자리를 외워 둬.',
    de: 'Merk dir die Plätze, bevor du tippst.',
  },
} satisfies LevelWords;

/*
 * Holds the texts of the tea party puzzle in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * Written with satisfies, so a text that LevelWords requires cannot be left out unnoticed. The
 * hint fits pieces that act as windows: what they show changes as they move.
 */
export default {
  prompt: {
    zh: '完成画作。',
    en: 'Complete the painting.',
    tw: '完成畫作。',
    ja: '絵を完成させよう。',
    ko: '그림을 완성해.',
    de: 'Vervollständige das Gemälde.',
  },
  win: {
    zh: '茶会可以开始了。',
    en: 'The tea party can begin.',
    tw: '茶會可以開始了。',
    ja: 'お茶会の始まりだ。',
    ko: '이제 다과회를 시작하자.',
    de: 'Die Teeparty kann beginnen.',
  },
  hint: {
    zh: '移动拼片，看看后面是什么。',
    en: 'Move the piece about and see what it shows.',
    tw: '移動拼片，看看後面是什麼。',
    ja: 'ピースを動かして、何が見えるか確かめよう。',
    ko: '조각을 움직여 뭐가 보이는지 봐.',
    de: 'Beweg das Teil und sieh, was es zeigt.',
  },
} satisfies LevelWords;

/*
 * Gives the prompt, the win line and the hint in six languages. The prompts ask for one stroke
 * because Level_700 builds on OneStroke, and the hint leads to the dark instead of to a place.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '一笔擦掉，找到猫咪。',
    en: 'Rub it away in one stroke: find the cat.',
    tw: '一筆擦掉，找到貓咪。',
    ja: 'ひと筆で消して。猫を見つけて。',
    ko: '한 번에 지워 줘. 고양이를 찾아 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Finde die Katze.',
  },
  win: {
    zh: '她一直盯着你呢。',
    en: 'She has been watching you all along.',
    tw: '她一直盯著你呢。',
    ja: 'ずっと見つめられていた。',
    ko: '줄곧 널 보고 있었어.',
    de: 'Sie hat dich die ganze Zeit beobachtet.',
  },
  hint: {
    zh: '猫的眼睛什么时候会发亮？',
    en: "When do a cat's eyes shine?",
    tw: '貓的眼睛什麼時候會發亮？',
    ja: '猫の目が光るのは、どんなとき？',
    ko: '고양이 눈은 언제 빛나지?',
    de: 'Wann leuchten Katzenaugen?',
  },
} satisfies LevelWords;

/*
 * Holds this level's wording in six languages: the prompt sets the task, and the hint adds the two
 * limits, one unbroken stroke and no touching the cat's lead.
 */
import type { LevelWords } from '../../language/text';

/**
 * The versions are free, not word for word: the cat is "he" in English but "Vegetarierin" in
 * German.
 */
export default {
  prompt: {
    zh: '一笔擦掉，放小鸟出来。',
    en: 'Rub it away in one stroke: free the bird.',
    tw: '一筆擦掉，放小鳥出來。',
    ja: 'ひと筆で消して、鳥を逃がそう。',
    ko: '한 번에 지워서 새를 풀어 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Befrei den Vogel.',
  },
  win: {
    zh: '猫说它是素食主义者，从今天起。',
    en: "The cat says he's a vegetarian. Since just now.",
    tw: '貓說牠吃素，從今天起。',
    ja: '猫「今日からベジタリアンです」',
    ko: '고양이는 오늘부터 채식이란다.',
    de: 'Die Katze ist jetzt Vegetarierin. Sagt sie.',
  },
  hint: {
    zh: '手指别抬起来，也别碰猫的绳子。',
    en: "Don't lift your finger. And mind the cat's lead.",
    tw: '手指別抬起來，也別碰貓的繩子。',
    ja: '指を離さずに。猫のひもには気をつけて。',
    ko: '손가락을 떼지 마. 고양이 줄은 건드리지 말고.',
    de: 'Nicht absetzen. Und Vorsicht mit der Leine der Katze.',
  },
} satisfies LevelWords;

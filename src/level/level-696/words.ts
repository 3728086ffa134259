/*
 * Holds the task, the winning line and the hint of the castle level in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The winning line speaks of the crab in the scene, so the two belong together. The hint gives
 * away what the prompt holds back: where the board is.
 */
export default {
  prompt: {
    zh: '一笔擦掉，让他去冲浪。',
    en: 'Rub it away in one stroke: get him surfing.',
    tw: '一筆擦掉，讓他去衝浪。',
    ja: 'ひと筆で消して、サーフィンに行かせよう。',
    ko: '한 번에 지워서 서핑하게 해 줘.',
    de: 'Ein Wisch, ohne abzusetzen: Lass ihn surfen.',
  },
  win: {
    zh: '螃蟹的海景房没了。',
    en: 'The crab has lost his place by the sea.',
    tw: '螃蟹的海景房沒了。',
    ja: 'カニのオーシャンビューの家が消えた。',
    ko: '게의 바다 전망 집이 사라졌다.',
    de: 'Der Krebs hat sein Haus am Meer verloren.',
  },
  hint: {
    zh: '冲浪板被压在沙堡下面。',
    en: 'His board is under the sandcastle.',
    tw: '衝浪板被壓在沙堡下面。',
    ja: 'ボードは砂のお城の下。',
    ko: '서핑보드는 모래성 밑에 있어.',
    de: 'Sein Brett liegt unter der Sandburg.',
  },
} satisfies LevelWords;

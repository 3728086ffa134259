/*
 * Holds the texts of this level in six languages: the prompt, the line shown on winning, and a
 * hint. The check against LevelWords happens at compile time, so a missing required entry stops
 * the build.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找出5处不同。',
    en: 'Find the 5 differences.',
    tw: '找出5處不同。',
    ja: '間違いを5つ探そう。',
    ko: '다른 곳 5개를 찾아 봐.',
    de: 'Finde die 5 Unterschiede.',
  },
  win: {
    zh: '少了一条小鱼，胖了一条鲨鱼。',
    en: 'One little fish fewer. One rounder shark.',
    tw: '少了一條小魚，胖了一條鯊魚。',
    ja: '小魚が一匹減って、サメが太った。',
    ko: '작은 물고기는 사라지고, 상어는 통통해졌다.',
    de: 'Ein Fischlein weniger, ein runderer Hai.',
  },
  hint: {
    zh: '鲨鱼好像吃饱了。',
    en: 'The shark looks full.',
    tw: '鯊魚好像吃飽了。',
    ja: 'サメがおなかいっぱいみたい。',
    ko: '상어가 배불러 보여.',
    de: 'Der Hai sieht satt aus.',
  },
} satisfies LevelWords;

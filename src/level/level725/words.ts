/*
 * Prompt, winning line and hint in six languages. The hint asks what looks like a smile but
 * doesn't name the watermelon, and the winning line treats the smile as fresh fruit; a new
 * translation should keep both jokes.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '怎样使她开心？',
    en: 'How can you make her happy?',
    tw: '怎樣使她開心？',
    ja: 'どうすれば笑ってくれる？',
    ko: '어떻게 하면 기뻐할까?',
    de: 'Was macht sie glücklich?',
  },
  win: {
    zh: '笑容鲜甜，请尽快食用。',
    en: 'A fresh smile. Best eaten today.',
    tw: '笑容鮮甜，請儘快食用。',
    ja: 'みずみずしい笑顔。お早めにどうぞ。',
    ko: '상큼한 미소. 오늘 안에 드세요.',
    de: 'Ein frisches Lächeln. Heute noch essen.',
  },
  hint: {
    zh: '她不缺礼物，只缺一个笑容。什么东西长得像它？',
    en: 'She has gifts enough. What looks like a smile?',
    tw: '她不缺禮物，只缺一個笑容。什麼東西長得像它？',
    ja: '足りないのは笑顔だけ。笑った口に似ているのは？',
    ko: '선물은 충분해. 미소를 닮은 건 뭘까?',
    de: 'Geschenke hat sie genug. Was sieht aus wie ein Lächeln?',
  },
} satisfies LevelWords;

/*
 * Supplies prompt, win and hint in six languages. The hint warns of the watcher without naming the
 * leaf, and the win line gives the cat's view of a plant that chews.
 */
import type { LevelWords } from '../../language/text';

/**
 * tw is more than zh in other characters: its win line has another word for "it".
 */
export default {
  prompt: {
    zh: '帮助原始人拿到肉。',
    en: 'Help the caveman get the meat.',
    tw: '幫助原始人拿到肉。',
    ja: '原始人に肉をあげよう。',
    ko: '원시인이 고기를 먹게 도와줘.',
    de: 'Hilf dem Höhlenmenschen an das Fleisch.',
  },
  win: {
    zh: '草会吃肉，这事它想不通。',
    en: 'Since when do plants eat meat?',
    tw: '草會吃肉，這事牠想不通。',
    ja: '草が肉を食べるなんて、聞いてない。',
    ko: '풀이 언제부터 고기를 먹었지?',
    de: 'Seit wann fressen Pflanzen Fleisch?',
  },
  hint: {
    zh: '有双眼睛在盯着。先躲起来。',
    en: 'Somebody is watching. Better not be seen.',
    tw: '有雙眼睛在盯著。先躲起來。',
    ja: '見張られている。まずは隠れよう。',
    ko: '누가 지켜보고 있어. 일단 숨어.',
    de: 'Da schaut jemand zu. Besser nicht gesehen werden.',
  },
} satisfies LevelWords;

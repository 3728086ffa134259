/*
 * Holds what level 449 says in six languages: the task, the line after a win and the hint.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint leads away from the lake on purpose: the fish that can be seen at the start are in the
 * bucket.
 */
export default {
  prompt: {
    zh: '帮小姐姐钓到鱼。',
    en: 'Help the young lady catch a fish.',
    tw: '幫她釣到魚。',
    ja: 'おねえさんに魚を釣らせてあげよう。',
    ko: '아가씨가 물고기를 낚게 도와줘.',
    de: 'Hilf der jungen Dame, einen Fisch zu fangen.',
  },
  win: {
    zh: '论钓鱼，选对地方最重要。',
    en: 'Fishing is all about the right spot.',
    tw: '論釣魚，選對地方最重要。',
    ja: '釣りは場所がすべて。',
    ko: '낚시는 자리가 전부다.',
    de: 'Beim Angeln zählt nur der richtige Platz.',
  },
  hint: {
    zh: '湖里没鱼了。鱼都去哪儿了？',
    en: 'No fish left in the lake. So where did they go?',
    tw: '湖裡沒魚了。魚都去哪裡了？',
    ja: '湖に魚はもういない。どこへ行った？',
    ko: '호수엔 물고기가 없어. 다 어디 갔을까?',
    de: 'Im See ist kein Fisch mehr. Wo sind die alle?',
  },
} satisfies LevelWords;

/*
 * Holds the task, the closing line and the hint of level 706 in six languages.
 */
import type { LevelWords } from '../../language/text';

/**
 * The hint speaks of the torch only, because the battery has to go in before he accepts it. The
 * closing line relies on the bear's honey pot.
 */
export default {
  prompt: {
    zh: '他好像缺点什么。',
    en: 'He seems to be missing something.',
    tw: '他好像少了點什麼。',
    ja: '彼には何か足りないみたい。',
    ko: '뭔가 빠진 것 같은데.',
    de: 'Irgendetwas fehlt ihm.',
  },
  win: {
    zh: '熊：来点蜂蜜吗？',
    en: 'The bear brought honey. What did you bring?',
    tw: '熊：來點蜂蜜嗎？',
    ja: 'クマ「はちみつ、食べる？」',
    ko: '곰: 꿀 좀 먹을래?',
    de: 'Der Bär hat Honig dabei. Und du?',
  },
  hint: {
    zh: '手电筒也会饿。',
    en: 'Torches get hungry, too.',
    tw: '手電筒也會餓。',
    ja: '懐中電灯もおなかがすく。',
    ko: '손전등도 배가 고파.',
    de: 'Auch eine Taschenlampe hat Hunger.',
  },
} satisfies LevelWords;

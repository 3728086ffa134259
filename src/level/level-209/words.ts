/*
 * Holds the texts of the level in six languages. Besides the usual prompt, win and hint there are
 * two lines, `notMe` and `dislikes`, which the prefab puts into the speech bubbles of the boy and
 * the granny. Those bubbles have fixed sizes, 280 and 300 wide, so a longer translation has to fit
 * there too.
 */
import type { LevelWords } from '../../language/text';

export default {
  prompt: {
    zh: '找到真正的凶手。',
    en: 'Who really ate the chicken?',
    tw: '找到真正的兇手。',
    ja: '真犯人を見つけて。',
    ko: '진짜 범인을 찾아 줘.',
    de: 'Wer hat das Hähnchen wirklich gegessen?',
  },
  win: {
    zh: '它不后悔，它只是饱了。',
    en: 'No regrets. Just crumbs.',
    tw: '牠不後悔，牠只是飽了。',
    ja: '反省はしていない。満腹なだけ。',
    ko: '반성은 안 해요. 배부를 뿐.',
    de: 'Keine Reue. Nur Krümel.',
  },
  hint: {
    zh: '柜门上的把手，怎么是根骨头？',
    en: 'Since when is a handle made of bone?',
    tw: '櫃門上的把手，怎麼是根骨頭？',
    ja: '扉の取っ手が、なぜか骨。',
    ko: '문손잡이가 왜 뼈다귀지?',
    de: 'Seit wann ist ein Griff aus Knochen?',
  },
  notMe: {
    zh: '不是我吃的！',
    en: "It wasn't me!",
    tw: '不是我吃的！',
    ja: '食べてないよ！',
    ko: '내가 안 먹었어!',
    de: 'Ich war es nicht!',
  },
  dislikes: {
    zh: '我又不爱吃鸡腿。',
    en: "I don't even like drumsticks.",
    tw: '我又不愛吃雞腿。',
    ja: 'チキンは苦手だし。',
    ko: '난 닭다리 안 좋아해.',
    de: 'Ich mag gar keine Keulen.',
  },
} satisfies LevelWords;

/*
 * Gives the texts for the level with the flies in six languages: task, closing line, hint and one
 * spoken line.
 */
import type { LevelWords } from '../../language/text';

/**
 * Besides the usual three groups there is `flies`, which the prefab reads for the bride's speech
 * bubble. Without it the prefab's `words.flies.zh` no longer compiles.
 */
export default {
  prompt: {
    zh: '让两只青蛙亲亲。',
    en: 'Make the two frogs kiss.',
    tw: '讓兩隻青蛙親親。',
    ja: '二匹のカエルをキスさせて。',
    ko: '두 개구리를 뽀뽀시켜 줘.',
    de: 'Bring die zwei Frösche zum Küssen.',
  },
  win: {
    zh: '亲之前，他该擦擦嘴的。',
    en: 'He might have wiped his mouth first.',
    tw: '親之前，他該擦擦嘴的。',
    ja: '先に口をふけばよかったのに。',
    ko: '입부터 닦았어야 했다.',
    de: 'Er hätte sich vorher den Mund abwischen können.',
  },
  hint: {
    zh: '她嫌苍蝇吵。舌头对准了再点。',
    en: 'The flies put her off. Tap when the tongue points at one.',
    tw: '她嫌蒼蠅吵。舌頭對準了再點。',
    ja: 'ハエが気になるみたい。舌が向いたらタップ。',
    ko: '파리가 거슬린대. 혀가 향할 때 탭해.',
    de: 'Die Fliegen stören sie. Tippe, wenn die Zunge auf eine zeigt.',
  },
  flies: {
    zh: '苍蝇先走开！',
    en: 'Not with flies around!',
    tw: '蒼蠅先走開！',
    ja: 'ハエはイヤ！',
    ko: '파리부터 쫓아 줘!',
    de: 'Erst die Fliegen weg!',
  },
} satisfies LevelWords;

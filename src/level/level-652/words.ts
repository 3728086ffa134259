/*
 * Takes prompt and hint from the giraffe texts, here the `rows` hint, and adds a greeting to the
 * treetops.
 */
import giraffeWords from '../../component/giraffe/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: giraffeWords.prompt,
  win: {
    zh: '树顶的叶子，你好。',
    en: 'Hello, treetops.',
    tw: '樹頂的葉子，你好。',
    ja: 'てっぺんの葉っぱ、こんにちは。',
    ko: '꼭대기 잎들아, 안녕.',
    de: 'Hallo, Baumkronen.',
  },
  hint: giraffeWords.rows,
} satisfies LevelWords;

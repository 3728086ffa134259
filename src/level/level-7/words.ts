/*
 * Holds the texts of the heart level in six languages, together with the sentence to be completed.
 */
import type { LevelWords } from '../../language/text';

/**
 * The spaces in the sentence make room for the heart. Japanese, Korean and German use the English
 * wording, and a change of width means adjusting GAP and SENTENCE in level.ts.
 */
export default {
  prompt: {
    zh: '完成下面的句子。',
    en: 'Complete the sentence.',
    tw: '完成下面的句子。',
    ja: '文を完成させよう。',
    ko: '문장을 완성해 봐.',
    de: 'Vervollständige den Satz.',
  },
  win: {
    zh: '他把心掏出来了。',
    en: 'He gave her his heart.',
    tw: '他把心掏出來了。',
    ja: '心をささげた。',
    ko: '마음을 바쳤네.',
    de: 'Er hat sein Herz verschenkt.',
  },
  hint: {
    zh: '这个词他一直放在心上。',
    en: 'He carries the word with him.',
    tw: '這個詞他一直放在心上。',
    ja: 'その言葉は彼が持っている。',
    ko: '그 말은 그가 지니고 있어.',
    de: 'Das Wort trägt er bei sich.',
  },
  // The gap is for a heart.
  sentence: {
    zh: '我         你',
    en: 'I         you',
    tw: '我         你',
    ja: 'I         you',
    ko: 'I         you',
    de: 'I         you',
  },
} satisfies LevelWords;

/*
 * Supplies the texts for 谢. The Chinese, Japanese and Korean win lines answer the thanks; English
 * and German explain the meaning.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '不客气。',
    en: 'It means thank you.',
    tw: '不客氣。',
    ja: 'どういたしまして。',
    ko: '천만에요.',
    de: 'Es bedeutet „danke“.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;

/*
 * Supplies the texts for 意. The win line reads it as 音, sound, which is 立 over 日, placed above 心,
 * the heart.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '心里有话，才有意思。',
    en: 'It means thought: a sound from the heart.',
    tw: '心裡有話，才有意思。',
    ja: '心の上の音、それが「意」。',
    ko: '마음의 소리가 뜻이다.',
    de: 'Es bedeutet „Gedanke“: ein Klang aus dem Herzen.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;

/*
 * Supplies the texts for 男. The win line explains it as strength, 力, in the field, 田; prompt and
 * hint are shared.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '田里出力的，是男。',
    en: 'It means man: strength in the field.',
    tw: '田裡出力的，是男。',
    ja: '田で力を出す「男」。',
    ko: '밭에서 힘쓰는 사내.',
    de: 'Es bedeutet „Mann“: Kraft auf dem Feld.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;

/*
 * Supplies the texts for 尖. The win line gives away the layout, small above and big below, which
 * is the order of the parts.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '上小下大，就尖了。',
    en: 'It means pointed: small above, big below.',
    tw: '上小下大，就尖了。',
    ja: '上が小、下が大で「尖」る。',
    ko: '위는 작고 아래는 커서 뾰족.',
    de: 'Es bedeutet „spitz“: oben klein, unten groß.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;

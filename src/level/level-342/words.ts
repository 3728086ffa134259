/*
 * Supplies the texts for 安. The win line tells of somebody being at home, which pictures the
 * person under a roof without naming the parts.
 */
import characterComposerWords from '../../component/character-composer/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: characterComposerWords.prompt,
  win: {
    zh: '屋里有人，心就安。',
    en: 'It means calm: somebody is at home.',
    tw: '屋裡有人，心就安。',
    ja: '家に人がいて「安」心。',
    ko: '집에 사람이 있어 편안하다.',
    de: 'Es bedeutet „Ruhe“: Es ist jemand zu Hause.',
  },
  hint: characterComposerWords.hint,
} satisfies LevelWords;

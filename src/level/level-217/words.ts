/*
 * Holds the texts of the shaving level: the prompt is the one shared by shaving levels, while the
 * winning line and the hint belong to the elephant and to the nest on her leg.
 */
import shavingWords from '../../component/shaving/words';
import type { LevelWords } from '../../language/text';

export default {
  prompt: shavingWords.prompt,
  win: {
    zh: '原来是大象，只是怕冷。',
    en: 'An elephant! She just feels the cold.',
    tw: '原來是大象，只是怕冷。',
    ja: 'じつはゾウ。ただの寒がりだった。',
    ko: '알고 보니 추위를 타는 코끼리였다.',
    de: 'Eigentlich ein Elefant. Sie friert nur so leicht.',
  },
  hint: {
    zh: '腿上有住户，绕着剃。',
    en: 'Somebody lives there. Shave round them.',
    tw: '腿上有住戶，繞著剃。',
    ja: '住人がいるので、よけてそろう。',
    ko: '누가 살고 있으니 피해서 밀어 줘.',
    de: 'Da wohnt jemand. Rasiere drum herum.',
  },
} satisfies LevelWords;

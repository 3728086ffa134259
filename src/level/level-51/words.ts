/*
 * Holds this level's own win line and hint, and borrows the prompt from the colouring component.
 */
import coloringWords from '../../component/coloring/words';
import type { LevelWords } from '../../language/text';

/**
 * The hint counts three patches and eight prints, so it has to change with the panes and steps.
 */
export default {
  prompt: coloringWords.prompt,
  win: {
    zh: '猫说：那是我的签名。',
    en: 'The cat says that was her signature.',
    tw: '貓說：那是我的簽名。',
    ja: '猫「あれはサインです」',
    ko: '고양이 말로는 그게 서명이었단다.',
    de: 'Die Katze sagt, das war ihre Unterschrift.',
  },
  hint: {
    zh: '三张贴片，八个脚印。顺着猫走过的路贴。',
    en: 'Three patches, eight prints. Follow the cat.',
    tw: '三張貼片，八個腳印。順著貓走過的路貼。',
    ja: '三枚で足あと八つ。猫の歩いた道をたどろう。',
    ko: '조각 셋, 발자국 여덟. 고양이가 걸은 길을 따라가 봐.',
    de: 'Drei Flicken, acht Abdrücke. Geh der Katze nach.',
  },
} satisfies LevelWords;

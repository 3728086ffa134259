/*
 * Supplies a win line and the prize board's title in six languages, with task and hint from the
 * sky ladder.
 */
import skyLadderWords from '../../component/sky-ladder/words';
import type { LevelWords } from '../../language/text';

/**
 * The prefab sets prize on one label 540 wide.
 */
export default {
  prompt: skyLadderWords.prompt,
  win: {
    zh: '鸡妈妈谢谢你。',
    en: 'The hen says thank you.',
    tw: '雞媽媽謝謝你。',
    ja: 'めんどりが感謝している。',
    ko: '어미 닭이 고맙대.',
    de: 'Die Henne bedankt sich.',
  },
  hint: skyLadderWords.hint,
  prize: {
    zh: '砸金蛋获大奖',
    en: 'Crack the egg and win!',
    tw: '砸金蛋獲大獎',
    ja: '金の卵を割って大当たり！',
    ko: '황금알 깨고 대박!',
    de: 'Schlag das Ei auf und gewinn!',
  },
} satisfies LevelWords;

/*
 * A line-matching sheet about growing and making: the egg becomes a chick and a rooster, the
 * seedling a tree and a chair, the grain a bread and a sandwich.
 */
import baguetteBread from 'noto:baguette-bread';
import chair from 'noto:chair';
import deciduousTree from 'noto:deciduous-tree';
import egg from 'noto:egg';
import hatchingChick from 'noto:hatching-chick';
import rooster from 'noto:rooster';
import sandwich from 'noto:sandwich';
import seedling from 'noto:seedling';
import sheafOfRice from 'noto:sheaf-of-rice';
import { chainSheet } from '../../component/line-matching';
import { paper } from '../../look';
import words from './words';

/**
 * Rows are stages in time, the earliest first, and a column follows one thing through them.
 */
export default chainSheet({
  words,
  ground: paper({ colour: '#dcefc8', pattern: 'waves' }),
  rows: [
    [egg, seedling, sheafOfRice],
    [hatchingChick, deciduousTree, baguetteBread],
    [rooster, chair, sandwich],
  ],
});

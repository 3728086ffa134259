/*
 * Builds a 6 by 6 board on a meadow, with the ram odd among ewes.
 */
import same from 'noto:ewe';
import odd from 'noto:ram';
import { oddCards } from '../../component/odd-one-out';
import { meadow } from '../../look';
import words from './words';

export default oddCards({
  words,
  ground: meadow({ horizon: 200, sky: '#ffe4c4' }),
  same,
  odd,
  across: 6,
  down: 6,
});

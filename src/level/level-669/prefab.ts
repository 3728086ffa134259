/*
 * Builds a 6 by 6 board on dotted paper, with an astonished face odd among flushed ones.
 */
import odd from 'noto:astonished-face';
import same from 'noto:flushed-face';
import { oddCards } from '../../component/odd-one-out';
import { paper } from '../../look';
import words from './words';

export default oddCards({
  words,
  ground: paper({ colour: '#d9d0f0', pattern: 'dots' }),
  same,
  odd,
  across: 6,
  down: 6,
});

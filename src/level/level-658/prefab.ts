/*
 * Lays out sixteen cards on light blue paper with waves: a chick already out, among others still
 * hatching.
 */
import odd from 'noto:front-facing-baby-chick';
import same from 'noto:hatching-chick';
import { oddCards } from '../../component/odd-one-out';
import { paper } from '../../look';
import words from './words';

export default oddCards({
  words,
  ground: paper({ colour: '#cfe9f5', pattern: 'waves' }),
  same,
  odd,
  across: 4,
  down: 4,
});

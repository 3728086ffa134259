/*
 * Lays out twenty cards on peach-coloured dotted paper, where one grinning cat also smiles with
 * its eyes.
 */
import same from 'noto:grinning-cat';
import odd from 'noto:grinning-cat-with-smiling-eyes';
import { oddCards } from '../../component/odd-one-out';
import { paper } from '../../look';
import words from './words';

export default oddCards({
  words,
  ground: paper({ colour: '#f8d8c2', pattern: 'dots' }),
  same,
  odd,
  across: 4,
  down: 5,
});

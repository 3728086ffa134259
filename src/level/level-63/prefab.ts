import spread from 'noto:hand-with-fingers-splayed';
import okay from 'noto:ok-hand';
import fist from 'noto:raised-fist';
import horns from 'noto:sign-of-the-horns';
import thumb from 'noto:thumbs-up';
import victory from 'noto:victory-hand';
import { sumSheet } from '../../component/sums';
import { bedroom } from '../../look';
import words from './words';

/** Fingers that stand up count; a fist is nothing. */
export default sumSheet({
  words,
  ground: bedroom({ window: false, pattern: 'stripes', wall: '#fdeecb' }),
  sums: [
    [victory, spread, '7'],
    [thumb, okay, '4'],
    [horns, fist, ''],
  ],
  numbers: ['1', '2', '5', '7'],
  right: '2',
});

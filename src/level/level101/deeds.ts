/*
 * Draws the chains in unusual ways and tells which of them still win. Cards are named by row and
 * column, so 0/0, 1/0, 2/0 is dog, bone, house. An unfinished line can be completed by taps, even
 * when two are open at once. Starting from a joined middle card or tapping a joined one leaves the
 * sheet unsolved.
 */
import { stroke, tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'two lines are open, and each is completed by a tap': [
    stroke(['0/0', '1/0', '2/0'], 1),
    stroke(['0/1', '1/1'], 0.5),
    stroke(['0/2', '1/2'], 0.5),
    tap('2/2'),
    wait(0.3),
    tap('2/1'),
    'won',
  ],
  'a line is let go in the air, which leaves its first card chosen': [
    stroke(['0/0', '1/0', '2/0'], 1),
    stroke(['0/1', '1/1', '2/1'], 1),
    stroke(['0/2', { on: '0/2', x: 110, y: -120 }], 0.5),
    wait(0.3),
    tap('1/2'),
    wait(0.3),
    tap('2/2'),
    'won',
  ],
  'a line begins at a joined card of the middle row': [
    stroke(['0/0', '1/0', '2/0'], 1),
    stroke(['0/1', '1/1', '2/1'], 1),
    stroke(['1/2', '2/2'], 0.5),
    stroke(['1/2', '0/2'], 0.5),
    'not won',
  ],
  'a joined card is tapped, which takes it out of its line': [
    stroke(['0/0', '1/0', '2/0'], 1),
    stroke(['0/1', '1/1', '2/1'], 1),
    stroke(['0/2', '1/2'], 0.5),
    wait(0.3),
    tap('0/2'),
    wait(0.3),
    tap('2/2'),
    'not won',
  ],
} satisfies Deeds;

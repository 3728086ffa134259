/*
 * Checks that a lifted bottle does no harm and that a misplaced cap returns. The wait outlasts 1
 * second of homing, foam and flight.
 */
import { drag, stroke, wait } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  'the bottle is lifted and let go': [shift('bottle', -60, 80), 'stays, no cross'],
  "the cap is let go on the king's belly": [
    stroke(
      ['bottleCap', ...Array.from({ length: 18 }, (_, index) => ({ on: 'bottle', x: index % 2 ? 60 : -60 }))],
      2.4,
    ),
    wait(1.4),
    drag('bottleCap', { on: 'his', y: -60 }),
    'not won, home',
  ],
} satisfies Deeds;

/*
 * A snowman dropped so that it overlaps the sun must still stay.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a snowman is let go on the sun': [
    drag('sun', { on: 'month0', x: -30 }),
    drag('snowman', { on: 'month0', x: 10, y: -30 }),
    'stays',
  ],
} satisfies Deeds;

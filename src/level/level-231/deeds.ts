/*
 * Drops a character 60 from its place, beyond the reach of 40, and on another's.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a character is let go 60 beside its place': [
    drag({ on: 'character0' }, { on: 'place0', x: -60 }),
    'stays',
  ],
  "a character is let go on another's place": [drag({ on: 'character0' }, { on: 'place1' }), 'stays'],
} satisfies Deeds;

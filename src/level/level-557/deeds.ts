/*
 * Pairs moves with the outcome expected of them: a tap before the shell is uncovered, and a shift
 * well short of 200 units.
 */
import { tap } from '../../engine';
import { type Deeds, shift } from '../deeds';

export default {
  "the shell's edge is tapped at once": [tap({ on: 'shell', x: 40 }), 'not won'],
  'a thing is moved 60 aside': [shift('things/4', 60), 'stays'],
} satisfies Deeds;

/*
 * Checks that a piece let go 30 beside its hole stays there and isn't punished with a cross.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a piece is let go 30 beside its hole': [drag('piece0', { on: 'headBg', x: -30, y: 5 }), 'stays, no cross'],
} satisfies Deeds;

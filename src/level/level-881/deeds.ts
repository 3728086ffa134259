/*
 * Pairs each described deed with its moves and the outcome expected afterwards, here without a
 * win.
 */
import { drag, tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the right things are tapped': [tap('saw'), tap('rod'), 'not won'],
  'the right things are let go on the ice': [
    drag('saw', vec(60, -300)),
    drag('rod', vec(60, -300)),
    'not won, crossed',
  ],
} satisfies Deeds;

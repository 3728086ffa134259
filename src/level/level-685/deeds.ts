/*
 * A pull of 260, short of the full 280, must not win.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the zip is pulled by four fifths': [drag('handle', { on: 'handle', y: -260 }), 'not won'],
} satisfies Deeds;

/*
 * Drags that must leave the level unsolved, because the word's own position decides: a drop at
 * height 112, for one, is above the gap's upper bound of 90.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the word is let go above the gap': [drag('btnMeet', vec(0, 112)), 'not won, stays'],
  'the word hangs beside the gap, the finger is in it': [
    drag({ on: 'btnMeet', x: 60 }, { on: 'imgFrame', x: -50 }),
    'not won, stays',
  ],
} satisfies Deeds;

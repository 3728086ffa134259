/*
 * Shows that the plug's place decides on release, not the finger's.
 */
import { drag, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the finger is in the socket, the plug hangs below it': [
    drag(vec(158, -255), { on: 'socket', y: -90 }),
    'not won, lost',
  ],
} satisfies Deeds;

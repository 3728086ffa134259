/*
 * Pairs each harmless move with the outcome expected of it: the thing goes home or stays, and no
 * cross appears.
 */
import { drag, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The magnet stays the second time because `attract` returns once the key is free, before anything
 * is sent home.
 */
export default {
  'the pin is let go anywhere': [drag('pin', vec(0, -200)), 'home, no cross'],
  'the key is let go on the floor': [
    drag('magnet', 'pocket'),
    wait(1),
    drag('key', vec(0, -350)),
    'home, no cross',
  ],
  'the magnet is held to the empty pocket': [
    drag('magnet', 'pocket'),
    wait(1),
    drag('magnet', 'pocket'),
    'stays, no cross',
  ],
} satisfies Deeds;

/*
 * Drops the flag and then the card close together in locker0 and expects both to stay.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a thing is let go on another one in a locker': [
    drag('imgFlag', { on: 'locker0', x: -40 }),
    drag('imgCard', { on: 'locker0', x: -20, y: -40 }),
    'stays, no cross',
  ],
} satisfies Deeds;

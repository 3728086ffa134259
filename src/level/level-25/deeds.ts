/*
 * Pairs each described case with the drags that lead to it and, at the end, what must hold then.
 * The order of the drags matters, since the level judges after each release.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the sum is full, but not true': [
    drag('phone', 'alone'),
    drag('toilet0', 'first'),
    drag('toilet1', 'second'),
    'stays, no cross',
  ],
  'a toilet is let go beside the middle of a place': [drag('toilet0', { on: 'alone', x: 35 }), 'stays'],
  'both toilets are laid on the first place, and one is taken on': [
    drag('toilet0', 'alone'),
    drag('toilet1', 'alone'),
    drag('phone', 'first'),
    drag('toilet1', 'second'),
    'won',
  ],
} satisfies Deeds;

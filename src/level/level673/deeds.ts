/*
 * Lists ways to play that don't win, each as its moves followed by the outcome expected, such as a
 * cross or none.
 */
import { drag, stroke, tap, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'a sleeping cat is tapped': [tap('cat0'), 'crossed'],
  'only the longest cat is played with, and tapped': [
    stroke(['wand', vec(300, -385), vec(300, -60), vec(150, -60), vec(300, -60)], 2),
    wait(0.5),
    tap('cat1'),
    'not won, crossed',
  ],
  'the wand is let go elsewhere': [drag('wand', vec(-250, -300)), 'stays, no cross'],
} satisfies Deeds;

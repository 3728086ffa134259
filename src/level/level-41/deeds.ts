/*
 * Plays two attempts that mustn't win: a tap on the spot, and a lens that leaves part of it out.
 */
import { drag, stroke, tap, vec } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * The spot lies at y -105 - 217 = -322.
 */
export default {
  'the lens goes over the sore spot, and the spot is tapped': [
    stroke([{ on: 'glass/lens' }, vec(13, -322), vec(-200, 100)], 1),
    tap(vec(13, -322)),
    'not won',
  ],
  'a quarter of the sore spot sticks out of the lens': [
    drag('glass/lens', vec(113, -322), 0.8),
    'not won, stays',
  ],
} satisfies Deeds;

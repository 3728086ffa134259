/*
 * Pairs moves with their expected outcome around the two distances in Level_188: 230 below and 195
 * above the head both lie outside 170, so a tool stays where it is dropped.
 */
import { drag, stroke, vec } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  'the can is let go at his feet': [drag('can', { on: 'head', y: -230 }), 'stays, no cross'],
  'the seeds are let go high above his head': [
    stroke(['seeds', vec(-320, 250), { on: 'head', y: 195 }], 1),
    'stays, no cross',
  ],
  'a thing that is no tool is let go on the grass': [drag('0', vec(0, -450)), 'home, no cross'],
  'a thing that is no tool is brought to his head': [drag('0', 'head'), 'home, no cross'],
} satisfies Deeds;

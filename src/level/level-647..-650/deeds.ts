/*
 * Extra plays for two of the four towers, in which blocks are pulled one at a time and the level
 * must still end as won.
 */
import { stroke, vec, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * A row gives the start of a stroke and its direction: [136, -106, -1] runs from x 136 to -124, at
 * the same height. The wait of 0.8 parts it from the next pull.
 */
const deeds: Record<string, Deeds> = {
  '-647': {
    'the ball still lies on the blocks when three seconds are over': [
      ...[
        [0, -34, -1],
        [136, -106, -1],
        [136, -322, 1],
        [-1, -251, 1],
        [136, -394, 1],
        [131, 56, 1],
        [172, -332, 1],
      ].flatMap(([x, y, side]) => [stroke([vec(x, y), vec(x + side * 260, y)], 0.5), wait(0.8)]),
      'won',
    ],
  },
  '-649': {
    'the ball still lies on the blocks when three seconds are over': [
      ...[
        [0, 110, -1],
        [1, 110, 1],
        [0, -394, -1],
        [-50, -46, 1],
        [-33, -262, 1],
      ].flatMap(([x, y, side]) => [stroke([vec(x, y), vec(x + side * 260, y)], 0.5), wait(0.8)]),
      'won',
    ],
  },
};

/**
 * Gives undefined for -648 and -650, which have no entry.
 */
export default (id: string) => deeds[id];

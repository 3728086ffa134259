/*
 * Scripts input that must leave a level unwon, and looks it up by id.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

/**
 * '36' splits into '3' and '6'; each drag starts where the last ended.
 */
const deeds: Record<string, Deeds> = {
  '-1337': {
    'the cat is dragged from spot to spot': [
      ...['36', '67', '74', '41'].flatMap(([from, to]) => [
        drag(`lidRoot/${from}`, `lidRoot/${to}`, 0.3),
        wait(0.8),
      ]),
      'not won',
    ],
  },
};

export default (id: string) => deeds[id];

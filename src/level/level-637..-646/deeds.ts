/*
 * Keeps extra play steps by level id; only -637 has some, others give undefined.
 */
import { tap, wait } from '../../engine';
import type { Deeds } from '../deeds';

const deeds: Record<string, Deeds> = {
  '-637': {
    'an arrow of the guide is tapped': [wait(0.3), tap({ on: 'toLeft' }), wait(30), 'not won'],
  },
};

export default (id: string) => deeds[id];

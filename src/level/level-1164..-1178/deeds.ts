/*
 * Gives an extra play script by level id.
 */
import { swipe, vec } from '../../engine';
import type { Deeds } from '../deeds';

const deeds: Record<string, Deeds> = {
  '-1176': {
    'a way is drawn from the tip of his cap, which shows above the wall': [
      swipe({ on: 'player', y: 73.5 }, vec(0, 40)),
      'not won, no cross',
    ],
  },
};

/**
 * Ids without an entry get undefined; only -1176 has one.
 */
export default (id: string) => deeds[id];

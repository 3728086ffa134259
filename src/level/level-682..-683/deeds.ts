/*
 * Looks up scripted plays by level id. Only '-682' has one, four moves of the police without a
 * win; other ids give undefined.
 */
import { drag, wait } from '../../engine';
import type { Deeds } from '../deeds';

const deeds: Record<string, Deeds> = {
  '-682': {
    'the police are dragged from spot to spot': [
      ...[
        [3, 4],
        [4, 5],
        [5, 3],
        [3, 0],
      ].flatMap(([from, to]) => [drag(`lidRoot/${from}`, `lidRoot/${to}`), wait(0.7)]),
      'not won',
    ],
  },
};

export default (id: string) => deeds[id];

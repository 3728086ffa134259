/*
 * Describes a play that must not win: all six eyeballs lie in sockets, but the zombie's two are
 * swapped.
 */
import { drag } from '../../engine';
import type { Deeds } from '../deeds';

export default {
  "two eyeballs lie in each other's sockets": [
    ...[
      ['eye4', 'socket1'],
      ['eye1', 'socket4'],
      ...['2', '3', '5', '6'].map((eye) => [`eye${eye}`, `socket${eye}`]),
    ].map(([eye, socket]) => drag(eye, socket, 0.6)),
    'not won',
  ],
} satisfies Deeds;

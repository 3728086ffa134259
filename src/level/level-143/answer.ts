import { drag, tap } from '../../engine';

export default {
  solve: [drag('player', { on: 'player', x: -40, y: 170 })],
  also: [tap('player')],
  alsoByHeadphones: [drag({ on: 'headphones', y: 78 }, { on: 'headphones', y: 200 })],
  /** He has seen the sign. */
  tempting: [tap('sign', 3)],
};

import { drag, tap } from '../../engine';

export default {
  solve: [drag('player', { on: 'player', x: -40, y: 170 })],
  /** He should stop the music. But which of these buttons does it? */
  tempting: [tap('player', 3)],
};

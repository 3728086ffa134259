/*
 * Sorts gestures by outcome: -300 passes the wall's limit of -230, -200 leaves it half open, 200
 * is held at 0.
 */
import { drag, tap } from '../../engine';

export default {
  tapTells: 'a tap chooses a painting',
  solve: [drag('wall', { on: 'wall', x: -300 }, 0.6)],
  tempting: [tap('mountain'), tap('beach'), tap('city')],
  wrongAtTheHandle: [tap('handle')],
  idle: [drag('city', 'penguin'), drag('wall', { on: 'wall', x: 200 })],
  idleHalfOpen: [drag('wall', { on: 'wall', x: -200 })],
};

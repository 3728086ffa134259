/*
 * Lists the drags that win, by glasses or bicycle, and the touches that don't.
 */
import { drag, tap } from '../../engine';

export default {
  solve: [drag('glasses', 'eyes')],
  also: [drag({ on: 'bicycle' }, 'eyes')],
  tempting: [tap('case'), tap('teapot'), tap('cat')],
  idleInHisHands: [drag('glasses', { on: 'grandpa', y: -80 })],
};

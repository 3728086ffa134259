/*
 * Wins by the floodlight; runner, flag and track don't count.
 */
import { tap } from '../../engine';

export default {
  solve: [tap('light')],
  tempting: [tap({ on: 'cheetah' }), tap({ on: 'flag' })],
  idleOnTheTrack: [tap({ on: 'cheetah' }), tap({ on: 'beam', x: -300, y: 60 })],
};

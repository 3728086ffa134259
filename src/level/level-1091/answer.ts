/*
 * Solves the level with one tap on 'ring'; other spots only tempt.
 */
import { tap } from '../../engine';

export default {
  solve: [tap('ring')],
  tempting: [tap({ x: -190, y: -330 }), tap({ x: 0, y: -340 }), tap({ x: -100, y: 100 })],
};

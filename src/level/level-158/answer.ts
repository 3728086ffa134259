import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('pillow', { x: -230, y: -420 }), wait(0.6), tap('paper')],
  /** A corner looks out. */
  also: [tap({ on: 'paper', x: 44, y: 34 })],
  /** Him, and her. */
  tempting: [tap({ x: -222, y: 60 }), wait(1), tap({ x: 210, y: 60 })],
};

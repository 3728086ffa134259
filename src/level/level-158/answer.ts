import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('pillow', { x: -230, y: -420 }), wait(0.6), tap('paper')],
  /** Him, and her. */
  tempting: [tap({ x: -222, y: 60 }), wait(1), tap({ x: 210, y: 60 })],
  /** A corner looks out. */
  idle: [tap({ on: 'paper', x: 44, y: 34 })],
};

import { swipe, tap } from '../../engine';

export default {
  solve: [tap('tips')],
  also: [swipe('curtain', { x: 100, y: 0 })],
  tempting: [tap({ on: 'boots' }), tap({ on: 'sneakers' })],
};

import { drag, tap } from '../../engine';

export default {
  solve: [drag('girl', { on: 'puddle', y: 130 })],
  // Let him come to her? Shy boys don't.
  tempting: [tap('girl'), drag({ on: 'boy' }, 'girl')],
  idleRoof: [drag({ on: 'stop', y: 215 }, { x: -226, y: 250 })],
  wrongUnderTheRoof: [drag('girl', { on: 'girl', x: 50 })],
};

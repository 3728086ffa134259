import { drag, tap } from '../../engine';

export default {
  solve: [drag('girl', { on: 'puddle', y: 130 })],
  /** The roof comes off. */
  also: [drag({ on: 'stop', y: 215 }, { x: -226, y: 250 })],
  // Let him come to her? Shy boys don't.
  tempting: [tap('girl'), drag({ on: 'boy' }, 'girl'), drag('girl', { on: 'girl', y: 100 })],
};

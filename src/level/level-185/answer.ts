import { drag, tap } from '../../engine';

export default {
  solve: [drag('poster', { on: 'poster', x: 330, y: -330 })],
  // A look beneath it is enough.
  also: [drag('poster', { on: 'poster', y: 110 })],
  tempting: [tap('window')],
};

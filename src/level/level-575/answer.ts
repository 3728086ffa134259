import { drag, tap } from '../../engine';

export default {
  solve: [drag('word', 'sofa-cat')],
  // Something black there is: a shadow under the shelf, a hat.
  tempting: [tap('word'), drag('1', { on: 'sofa-cat' }), drag('word', { x: 0, y: -570 })],
};

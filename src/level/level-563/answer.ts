import { drag, tap } from '../../engine';

export default {
  solve: [drag('small', 'big')],
  // The ball into the basket, from above, and against the board.
  also: [drag({ x: -63, y: -101 }, { x: 155, y: 237 })],
  alsoAtTheBoard: [drag({ x: -63, y: -101 }, { x: 265, y: 207 })],
  // Away with him!
  tempting: [tap('big'), tap('small'), drag('big', { x: -330, y: -450 })],
};

import { drag, wipe } from '../../engine';
import { alongTheArc, PLACE, SIZE, SPRAY } from './rainbow';

/** The finger stays below the mist. Once to and once fro, a little further in. */
const arc = (size: number) =>
  alongTheArc.map(({ x, y }) => ({
    x: PLACE.x + x * size - SPRAY.x,
    y: PLACE.y + y * size - SPRAY.y,
  }));

export default {
  solve: [wipe('sky', ['gun', ...arc(SIZE * 1.05), ...arc(SIZE * 0.93).reverse()], 3, SPRAY)],
  idleOnPaper: [drag('0', { x: 0, y: 200 }), drag('1', { x: 0, y: 200 })],
};

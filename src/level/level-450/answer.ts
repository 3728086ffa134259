import { drag, tap } from '../../engine';

/** At the loose end. */
const dove = { x: 150, y: 64 };

export default {
  solve: [drag(dove, { x: -210, y: 20 }, 0.6)],
  tempting: [tap(dove, 5)],
};

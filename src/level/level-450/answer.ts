import { drag, tap } from '../../engine';

/** At the loose end. */
const dove = { x: 150, y: 64 };

export default {
  solve: [drag(dove, { x: -210, y: 20 }, 0.6)],
  /** From the cloud, until it spans the sky. */
  also: [drag({ x: 260, y: 6 }, { x: 26, y: -174 })],
  tempting: [tap(dove, 5)],
};

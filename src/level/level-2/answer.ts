import { stroke, tap } from '../../engine';

/** To and fro over the sea, from the surface down. */
const parting = Array.from({ length: 12 }, (_, index) => ({
  x: (index % 4 === 0 || index % 4 === 3 ? -1 : 1) * 290,
  y: -45 - Math.floor(index / 2) * 82,
}));

export default {
  solve: [stroke(parting, 3)],
  tempting: [tap({ x: 0, y: -310 }, 3)],
};

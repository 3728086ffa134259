import { drag, tap } from '../../engine';

export default {
  solve: [
    drag('cat', { x: -230, y: -480 }),
    drag('pumpkin', { x: 230, y: -480 }),
    drag('ball', { x: 250, y: 60 }),
    drag('fish', { x: -260, y: 60 }),
    tap('orange'),
  ],
  tempting: [tap('ball'), tap('pumpkin'), tap('cat'), tap('fish')],
};

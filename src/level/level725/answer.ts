import { drag, wait } from '../../engine';

export default {
  solve: [drag('slice', 'mouth')],
  also: [drag('mouth', 'slice')],
  tempting: [
    drag('teddy', 'mouth'),
    wait(0.8),
    drag('gift', 'mouth'),
    wait(0.8),
    drag('slice', { x: 0, y: -390 }),
  ],
};

/*
 * The slice dropped on her mouth wins; the same drag the other way round merely tempts.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('slice', 'mouth')],
  tempting: [
    drag('teddy', 'mouth'),
    wait(0.8),
    drag('gift', 'mouth'),
    wait(0.8),
    drag('slice', { x: 0, y: -390 }),
    drag('mouth', 'slice'),
  ],
};

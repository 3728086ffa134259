import { drag, swipe, wait } from '../../engine';

export default {
  solve: [swipe('gate', { x: 180, y: 0 })],
  tempting: [drag('meat', 'lion'), wait(1), drag('crown', 'lion')],
};

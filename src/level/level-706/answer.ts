import { drag, wait } from '../../engine';

export default {
  solve: [drag('battery', 'torch'), wait(0.4), drag('torch', 'hands')],
  tempting: [drag('torch', 'hands'), wait(0.3), drag('battery', 'hands')],
  wrongIntoTheDark: [drag('battery', 'torch'), wait(0.4), drag('torch', { x: 160, y: -120 })],
};

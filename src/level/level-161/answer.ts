import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('up', 2), wait(0.8), tap('switch'), wait(0.8), drag('disc', 'tray')],
  also: [drag('disc', 'player')],
  alsoOnTheScreen: [drag('disc', 'tv')],
  tempting: [tap('up', 5), wait(0.8), tap('down', 3)],
};

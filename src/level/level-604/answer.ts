import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('copy'), wait(0.6), drag('sausage', 'bun')],
  tempting: [drag({ on: 'sausage' }, 'bun')],
};

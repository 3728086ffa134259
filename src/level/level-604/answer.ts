import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('copy'), wait(0.6), drag('sausage', 'bun')],
  also: [tap('copy'), wait(0.6), drag('bun', 'sausage')],
  tempting: [drag({ on: 'sausage' }, 'bun')],
};

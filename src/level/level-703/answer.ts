import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('nail1'), tap('nail4')],
  alsoWithHisHammer: [drag('item', 'nail4'), wait(0.5), drag('item', 'nail1')],
  tempting: [tap('nail2'), tap('nail3')],
};

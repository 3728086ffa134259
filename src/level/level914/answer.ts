import { drag, wait } from '../../engine';

export default {
  solve: [drag('magnet', 'pocket'), wait(1), drag('key', 'door')],
  tempting: [drag('axe', 'door'), wait(0.8), drag('pin', 'door')],
};

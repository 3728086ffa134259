import { drag, wait } from '../../engine';

export default {
  solve: [
    drag('crate', 'crateOutline'),
    drag('tap', 'tapOutline'),
    drag('straw', 'strawOutline'),
    drag('glass', 'glassOutline'),
    drag('cookie', 'cookieOutline'),
    drag('orange', 'orangeOutline'),
    wait(0.3),
  ],
  /** Round is round. */
  tempting: [drag('cookie', 'orangeOutline')],
};

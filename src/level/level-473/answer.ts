/*
 * Sorts the three pieces, leftover before tray; each wait outlasts the 0.2 second fall.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('battery', 'bin0'), wait(0.3), drag('leftover', 'bin1'), wait(0.3), drag('tray', 'bin2')],
  tempting: [
    drag({ on: 'tray', x: -85 }, 'bin2'),
    drag({ on: 'tray', x: -85 }, 'bin1'),
    drag('battery', 'bin2'),
  ],
};

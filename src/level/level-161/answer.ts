/*
 * Scripts plays of the television level; the solving one opens the tray first, because a shut tray
 * sends the disc home.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [tap('up', 2), wait(0.8), tap('switch'), wait(0.8), drag('disc', 'player')],
  tempting: [tap('up', 5), wait(0.8), tap('down', 3)],
  exact: { drop: 'a disc has to lie in its tray' },
  idleWhileItIsShut: [drag('disc', 'player')],
};

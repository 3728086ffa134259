/*
 * Drags things about, then waits 3 seconds, longer than his 2 second rest plus one run.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('peel', 'spot'), wait(3)],
  alsoBesideASign: [drag('stop', 'spot'), wait(0.5), drag('peel', { x: -100, y: -200 }), wait(3)],
  tempting: [drag('lights', 'spot'), wait(3)],
  idleOffTheRoad: [drag('peel', { x: -250, y: 300 }), wait(3)],
};

/*
 * The wait covers the spark, five steps of 0.1 seconds, after which the key appears.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('magnet', 'pocket'), wait(1), drag('key', 'door')],
  wrongByAxe: [drag('axe', 'door')],
  idleByPin: [drag('pin', 'door')],
};

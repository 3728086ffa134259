/*
 * Scripts a win and a failed shot; 2.5 seconds outlast the reload.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('sight', 'bomb', 0.5), tap('fire')],
  tempting: [drag('sight', 'monster2'), tap('fire', 2), wait(2.5), tap('fire')],
};

/*
 * Pulls the grass about 171 away, well over the 120 needed. The tempting drag of 50 falls short,
 * and the idle ones only move the loose things.
 */
import { drag, wait } from '../../engine';

export default {
  solve: [drag('grass', { on: 'grass', x: 60, y: -160 })],
  tempting: [drag('grass', { on: 'grass', x: 50 })],
  idle: [drag('0', 'pot'), wait(0.4), drag('1', 'girl')],
};

/*
 * The solving drags go beyond the distance of 200 in level.ts, by about 238 and 205; the idle one
 * stops at 110.
 */
import { drag, tap, wait } from '../../engine';

export default {
  solve: [drag('coat', { on: 'coat', x: -60, y: -230 })],
  also: [drag('coat', { on: 'coat', x: -205 })],
  tempting: [drag('1', 'thief'), wait(0.4), drag('0', 'granny'), wait(0.4), tap('coat')],
  idle: [drag('coat', { on: 'coat', x: -110 })],
};

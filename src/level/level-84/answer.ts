/*
 * Plays level 84: each glass is uncovered by an upward swipe of 120, well over the 50 needed,
 * before a tap chooses one.
 */
import { swipe, tap, wait } from '../../engine';

const lookUnderAll = ['0', '1', '2', '3'].flatMap((glass) => [
  swipe(`glasses/${glass}`, { x: 0, y: 120 }),
  wait(0.3),
]);

export default {
  solve: [...lookUnderAll, wait(0.4), tap('glasses/0')],
  /** The one that is full to the brim. */
  tempting: [...lookUnderAll, wait(0.4), tap('glasses/1')],
  tapTells: 'which glass it is',
  wrongTooSoon: [tap('glasses/0')],
  idle: [...lookUnderAll, wait(0.4), swipe('glasses/0', { x: 0, y: 90 })],
};

/*
 * Plays level -435 with scripted fingers to check when the watcher catches a pull and how long a
 * brief touch keeps the clip running.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { type Figure, hold, type Move, tap } from '../../engine';
import { Level_435 } from './rules';

const rulesOf = (play: Awaited<ReturnType<typeof playLevel>>) => play.root.get(Level_435);

const touchDuringLook: Move = async (hands) => {
  await tap('thread-end')(hands);
  await hands.until(() => hands.find('looking').active);
  await tap('thread-end')(hands);
};
const letGoInTime: Move = async (hands) => {
  await hands.down('thread-end');
  await hands.until(() => hands.find('alert').opacity > 0);
  await hands.up();
};

// A look begins at most 3 + 0.6 + 0.5 = 4.1 seconds after the first touch, so holding for 5 meets
// it.
it.each<[string, boolean, Move]>([
  ['held through her look', true, hold('thread-end', 5)],
  ['put down during her look', true, touchDuringLook],
  ['lifted at the warning', false, letGoInTime],
])('a finger %s is caught: %s', async (_, isCaught, move) => {
  const play = await playLevel('-435');
  await play.perform([move]);
  // Caught, she keeps looking; otherwise her look ends about 2.1 seconds after the warning began.
  await play.run(2.5);
  expect(play.happened('onRestartBtn')).toBe(isCaught);
  expect(play.hands.find('looking').active).toBe(isCaught);
  expect(rulesOf(play).sp.paused).toBe(true);
});

it('a short touch pulls for a second', async () => {
  const play = await playLevel('-435');
  const { sp }: { sp: Figure } = rulesOf(play);
  // Lifting pauses the clip, but the next update resumes it until the one-second tug runs out.
  await play.perform([tap('thread-end')]);
  await play.run(0.7);
  expect(sp.paused).toBe(false);
  await play.run(0.3);
  expect(sp.paused).toBe(true);
  expect(rulesOf(play).time).toBeCloseTo(1, 1);
});

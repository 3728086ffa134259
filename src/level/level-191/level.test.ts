/*
 * Plays the level through its touches, and checks the time limit for pressing the ember as well as
 * the failure after four puffs with the fresh start that follows.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../../../test/play';
import { hold, tap } from '../../engine';

// The two times lie closely on either side of the 1.5 seconds in the rules.
test.each([
  [1.4, false],
  [1.6, true],
])('the ember pressed for %s s is out: %s', async (seconds, isOut) => {
  const play = await playLevel('-191');
  await play.perform([hold('ember', seconds)]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isOut);
});

test('four puffs anywhere end the cigarette, and a new one is there a second later', async () => {
  const play = await playLevel('-191');
  const lengths: number[] = [];
  for (let puff = 0; puff < 4; puff++) {
    await play.perform([tap({ x: 0, y: 100 })]);
    lengths.push(play.hands.find('paper').width);
  }
  // The width is 120 plus 400 times the share of health left. A puff takes a quarter of the
  // health, so 100 of the length.
  expect(lengths).toEqual([420, 320, 220, 120]);
  await play.run(1);
  expect(play.hands.find('paper').width).toBe(520);
  // A failed round must not spoil the next one.
  await play.perform([hold('ember', 1.6)]);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(true);
});

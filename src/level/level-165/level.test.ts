/*
 * Plays the level through a lost attempt and then a won one.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { tap, wait } from '../../engine';
import type { Level_165 } from './level';

it('starts anew 2 s after the time has run out, with all three knocks to come', async () => {
  const play = await playLevel('-165');
  const level = play.root.getComponent('kvorm_qev_level-165') as Level_165;
  // The two knocks and 9.8 s outlast the 10 s, so the third tap comes too late and is ignored.
  await play.perform([tap('door', 2), wait(9.8), tap('door')]);
  expect([level.count, level.isResult]).toEqual([0, true]);
  await play.run(2);
  expect([level.clickNum, level.isResult]).toEqual([0, false]);
  // Two knocks must not win here, or the earlier ones would still count.
  await play.perform([tap('door', 2), wait(3)]);
  expect(play.happened('game_success1')).toBe(false);
  await play.perform([tap('door'), wait(3)]);
  expect(play.happened('game_success1')).toBe(true);
});

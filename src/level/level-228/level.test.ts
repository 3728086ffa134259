/*
 * Plays the level through the test player and reads the counters of its rules, to check failing,
 * starting anew and that nobody wins by doing nothing.
 */
import { expect, it } from 'vitest';
import { dice } from '../../../test/dice';
import { playLevel } from '../../../test/play';
import { replaceHost, swipe, wait } from '../../engine';
import answer from './answer';
import { Level_228 } from './level';

const opened = async () => {
  const play = await playLevel('-228');
  return { play, rules: play.root.get(Level_228) };
};

// A failure resets after 1 s: at 0.5 s the two caught layers still count, at 1.5 s the slice and
// the first layer are back.
it('what nobody eats spoils the sandwich, and a new one can be made', async () => {
  const { play, rules } = await opened();
  await play.perform(answer.tempting);
  await play.run(0.5);
  expect([rules.gameBase.isGame, rules.currFinishIndex]).toEqual([false, 2]);
  await play.run(1);
  expect([rules.gameBase.isGame, rules.currFinishIndex, rules.currItemIndex]).toEqual([true, 0, 1]);
  expect(rules.items.map(({ active }) => active)).toEqual([true, true, false, false, false, false, false]);
  await play.perform(answer.solve);
  await play.run(3);
  expect(play.happened('game_success1')).toBe(true);
});

// A miss takes 4 s to land and 1 s to reset, so 48 s hold about nine tries.
it('no sandwich makes itself: all falls beside a slice that nobody moves', async () => {
  const { play, rules } = await opened();
  for (let fall = 0; fall < 12; fall++) {
    await play.run(4);
    expect(rules.currFinishIndex).toBe(0);
  }
});

// The dice go in before the level opens, since its first drift already draws a number. A nudge of
// 25 stays below the 100 that count as moving, and 26 s outlast six falls of 4 s.
it('nor does it out of a nudge and patience', async () => {
  for (let seed = 1; seed <= 20; seed++) {
    replaceHost({ random: dice(seed) });
    const { play } = await opened();
    await play.perform([swipe({ x: 0, y: -400 }, { x: 25, y: 0 }), wait(26)]);
    expect(play.happened('level-won'), `with dice ${seed}`).toBe(false);
  }
});

// Set directly, the slice escapes its limit of 200. The look at 4.1 s comes just after the landing
// and before the reset.
it('a layer on the table is a failure', async () => {
  const { play, rules } = await opened();
  rules.items[0].x = 5000;
  await play.run(4.1);
  expect(rules.gameBase.isGame).toBe(false);
});

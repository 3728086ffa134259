/*
 * Plays the level with real strokes and taps and checks where the two boards lie afterwards. An x
 * of 0 means in view and 750 means aside.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { stroke, tap, wait } from '../../engine';
import { Level_981 } from './level';

it('a full board gives way to the other one, and comes back with its balls up', async () => {
  const play = await playLevel('-981');
  const rules = play.root.get(Level_981);
  // The heights of the five rows on screen. The top one is -50 + 0.94 * (232 - 10), about 159, and
  // each further row is 0.94 * 116, about 109, lower.
  const rows = [159, 50, -59, -168, -277].map((y) =>
    stroke(
      [
        { x: -300, y },
        { x: 300, y },
      ],
      0.5,
    ),
  );
  const boards = () => rules.game.children.map(({ x }) => x);
  await play.perform(rows);
  expect(play.sounds.filter((name) => name === 'pop')).toHaveLength(25);
  // Long enough for the pause of 0.5 seconds and two slides of 0.2 each.
  await play.run(1);
  expect([boards(), rules.curNum, rules.canClick]).toEqual([[750, 0], 0, true]);
  await play.perform(rows);
  await play.run(1);
  expect(boards()).toEqual([0, 750]);
});

it('whoever presses refresh twice has one board before him', async () => {
  const play = await playLevel('-981');
  const rules = play.root.get(Level_981);
  // The second tap comes while the boards are still moving, when canClick is false, so it must not
  // start another swap.
  await play.perform([tap('refresh'), wait(0.1), tap('refresh')]);
  await play.run(1);
  expect([rules.game.children.map(({ x }) => x), rules.canClick]).toEqual([[750, 0], true]);
});

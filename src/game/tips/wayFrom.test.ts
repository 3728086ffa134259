/*
 * Plays real levels into a spoilt state and asks for the hint from there. The first table expects
 * moves that still win the level; the second expects a DeadEnd, the error that makes the panel
 * fall back to text.
 */
import { expect, it } from 'vitest';
import { shownIn } from '../../../test/follower';
import { playLevel } from '../../../test/play';
import { DeadEnd, drag, hold, stroke, tap, vec, wait } from '../../engine';
import { answerOf } from '../../level/rooms';

it.each([
  ['two cards lie open', '-138', [tap('item1'), wait(0.6), tap('item2'), wait(0.6)]],
  ['a mark lies in a wrong slot', '1044', [drag('glad', 'waiting')]],
  ['two lines are wrong', '101', [stroke(['0/1', '1/2', '2/1'], 1), stroke(['0/2', '1/1', '2/2'], 1)]],
  ['a card of the middle row is chosen', '101', [tap('1/1')]],
  [
    'a card of the middle row was chosen, and then another one',
    '101',
    [stroke(['0/0', '1/0', '2/0'], 1), stroke(['0/1', '1/1'], 1), tap('1/0'), tap('2/1'), tap('0/2')],
  ],
  ['the cushion was pushed to the other side', '-702', [drag('cushion', { on: 'cushion', x: -115 })]],
  ['the mouse has run away', '574', [hold('left', 1)]],
  ['a pizza was cut aslant', '-15', [stroke([vec(-200, 60), vec(220, -470)], 0.3)]],
  [
    'the first third of the chocolate was cut off aslant',
    '-58',
    [stroke([vec(-157, 40), vec(-143, -470)], 0.3)],
  ],
  ['another cup stands before the tap', '-997', [drag('leftCup', 'rightCup')]],
])('whoever follows a hint wins where %s', async (_, id, done) => {
  // The level runs on after the mistake, so the hint starts from what has become of it.
  const play = await playLevel(id);
  await play.run(0.5);
  await play.perform(done);
  await play.run(1);
  // The moves are worked out before any of them is performed, and only after the mistake: asked
  // earlier, they would answer an untouched level.
  await play.perform(await shownIn(play, (await answerOf(id)).solve));
  await play.run(5);
  expect(play.happened('level-won')).toBe(true);
});

// The tempting moves are awaited while the table is built, before its tests are registered.
it.each([
  ['a hot dog was cut too far off its middle', '-59', [stroke([vec(-350, -182), vec(350, -182)], 0.3)]],
  ['snow slides off the roof already', '-87', (await answerOf('-87')).tempting!],
])('no hand shows a way where %s', async (_, id, done) => {
  const play = await playLevel(id);
  await play.perform(done);
  // Only a DeadEnd passes; another error, or a way that is found, fails the row.
  await expect(shownIn(play, (await answerOf(id)).solve)).rejects.toThrow(DeadEnd);
});

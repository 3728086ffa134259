/*
 * Plays level 1059 by scripted gestures and checks the unfinished cut, the single change of tools
 * and what can take things out of the belly.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, tap, wait } from '../../engine';
import answer from './answer';
import { Level1059 } from './level';

/**
 * The first step of the answer is the cut, so the tests open the belly in the same way as the
 * solution.
 */
const [cut] = answer.solve;

it('a cut that was left half way goes on from there', async () => {
  const play = await playLevel('1059');
  const { finshArr } = play.root.get(Level1059);
  const cursor = play.hands.find('cursor');
  await play.perform([drag('knife', { x: 100, y: 40 }), drag('knife', { x: 100, y: -100 })]);
  const half = cursor.y;
  await play.perform([drag('knife', { x: 100, y: 40 })]);
  expect(cursor.y).toBe(half);
  expect(finshArr[0]).toBe(0);
  await play.perform([cut]);
  expect(finshArr[0]).toBe(1);
});

it('the tools change places once, however often the knife is touched', async () => {
  const play = await playLevel('1059');
  // The change of tools takes 2 s, a delay of 1 and a move of 1, so it is over after 2.2 s. A
  // second change would bring the tongs back to x -202, y -395, away from where they were dragged.
  await play.perform([cut, wait(2.2), drag('tongs', { x: -200, y: 200 }), tap('knife'), wait(2.2)]);
  expect(play.hands.find('tongs').position).toEqual({ x: -200, y: 200 });
});

it('a finger takes nothing out, and the tongs only once they have been handed over', async () => {
  const play = await playLevel('1059');
  await play.perform([
    cut,
    wait(0.5),
    drag('tongs', 'bitter2'),
    wait(2),
    drag('bitter2', { x: 200, y: 100 }),
  ]);
  // The tongs moved 0.5 s after the cut, while the change was still going on, so all six things
  // are still counted as inside.
  expect(play.root.get(Level1059).finshNum).toBe(6);
  expect(play.hands.find('bitter2').x).toBeLessThan(100);
});

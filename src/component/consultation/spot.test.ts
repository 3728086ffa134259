/*
 * Lets go of the glass at set distances from the ring and checks whether the level is won.
 */
import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, tap, vec } from '../../engine';

const look = (x: number, y = 0): Move => drag('glass/lens', { on: 'ring', x, y }, 0.8);

// With a spot 50 wide and a glass of radius 118, 90 + 25 still fits, 100 + 25 does not.
it.each<[string, Move[], boolean]>([
  ['whole, at the edge of the glass', [look(90)], true],
  ['but for a quarter', [look(100)], false],
  ['in passing, and is tapped', [look(100), drag('glass/lens', vec(-200, 250)), tap(vec(13, -322))], false],
])('the sore spot shows %s', async (_, moves, isFound) => {
  const play = await playLevel('-41');
  await play.perform(moves);
  await play.run(2);
  expect(play.happened('game_success1')).toBe(isFound);
});

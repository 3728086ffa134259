import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { drag, type Move, wait } from '../../engine';

it.each<[string, Move, string, number]>([
  ['wind meets water', drag('wind', 'water'), 'game_success1', 5.7],
  ['wind alone fans the fire', drag('wind', 'demon'), 'onRestartBtn', 3.1],
  ['water alone is drunk', drag('water', 'demon'), 'onRestartBtn', 3.1],
])('%s', async (_, move, outcome, seconds) => {
  const play = await playLevel('-183');
  await play.perform([move]);
  await play.run(seconds - 0.1);
  expect(play.happened(outcome)).toBe(false);
  await play.run(0.2);
  expect(play.happened(outcome)).toBe(true);
});

it('he asks for one more, and has it', async () => {
  const play = await playLevel('-183');
  await play.perform([drag('water', 'demon'), wait(1), drag('wind', 'demon')]);
  await play.run(6);
  expect(play.log.map(({ name }) => name)).toEqual(['level-won', 'game_success1', 'game_success2']);
});

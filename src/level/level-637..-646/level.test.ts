import { expect, it } from 'vitest';
import { playLevel } from '../../../test/play';
import { gameState, numSoldier_base } from '../../component/num-soldier';
import { swipe } from '../../engine';
import { route } from './answer';

it.each<[level: string, sides: string, end: number, number: number, isWon: boolean]>([
  ['-637', 'L', 5, 7, true],
  ['-637', 'R', 12, 5, false],
  ['-639', 'R', 13, 5, true],
  ['-641', 'LL', 7, 4, false],
  ['-642', 'L', 6, 7, true],
  ['-642', 'RL', 12, 7, false],
  ['-643', 'RLR', 11, 7, true],
  ['-643', 'RLL', 7, 7, false],
  ['-644', 'LR', 18, 8, false],
  ['-645', 'RLL', 12, 11, true],
  ['-645', 'RLR', 13, 10, false],
  ['-646', 'RRR', 23, 12, true],
  ['-646', 'RRL', 21, 11, false],
])('in %s the way %s ends at %i with %i: won %s', async (level, sides, end, number, isWon) => {
  const play = await playLevel(level);
  const game = play.root.get(numSoldier_base);
  await play.perform(route(sides));
  expect([game.moveBigRole.pathId, game.moveBigRole.number]).toEqual([end, number]);
  await play.run(2);
  expect([play.happened('game_success1'), play.happened('level-lost')]).toEqual([isWon, !isWon]);
});

it.each([
  ['a mere tap', { x: 0, y: 0 }, false],
  ['50 to the left', { x: -50, y: 0 }, false],
  ['51 to the left', { x: -51, y: 0 }, true],
  ['steeply', { x: 100, y: 100 }, false],
])('a swipe from the arrow of the guide: %s', async (_, way, isTaken) => {
  const play = await playLevel('-637');
  const game = play.root.get(numSoldier_base);
  await play.perform([swipe({ on: 'toLeft' }, way)]);
  expect(game.state === gameState.move).toBe(isTaken);
  await play.run(0.6);
  expect(play.hands.find('guide').active).toBe(!isTaken);
});

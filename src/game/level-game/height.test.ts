/*
 * Opens the runner once for each of two game modes, reads how high the level's question label
 * stands in the world, and expects the same height from both.
 */
import { expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { ResPath } from '../../frame';
import { GameData } from '../record';
import { LevelGameCtrl } from './ctrl';

async function questionHeight(mode: number): Promise<number> {
  const game = new Game('android', { screens: [LevelGameCtrl] });
  GameData.instance.setGameMode(mode);
  await game.open(ResPath.LevelGame);
  await game.until(() => game.count('game-init') === 1);
  const { y } = LevelGameCtrl.data.shownLevel!.child('lblTitle')!.worldPosition;
  // The helper ends its game before it returns, so the second call starts afresh.
  game.end();
  return y;
}

test('the question stands as high in late levels, which the runner places lower', async () => {
  const [early, late] = [await questionHeight(1029), await questionHeight(1036)];
  expect(late).toBe(early);
});

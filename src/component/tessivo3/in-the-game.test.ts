/*
 * Plays a level inside the game's own screen, with the level table cut down to that one entry. A
 * tap, a short drag and a rub follow each other on the same level, so their order matters.
 */
import { afterEach, expect, it } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg, numbered } from '../../config';
import { drag, Hands, rub, tap } from '../../engine';
import { ResPath } from '../../frame';
import { LevelGameCtrl } from '../../game/level-game/ctrl';
import type { LevelGameView } from '../../game/level-game/view';

const mainSeries = Cfg.LevelMap1001.getAll();
let game: Game;

afterEach(() => {
  game.end();
  Cfg.LevelMap1001.initByMap(mainSeries);
});

it('in the game, strokes on the level are judged, and fingers on the bars are not', async () => {
  Cfg.LevelMap1001.initByMap(numbered([{ levelID: '-696' }]));
  game = new Game('android', { screens: [LevelGameCtrl] });
  const runner: LevelGameView = await game.open(ResPath.LevelGame);
  await game.until(() => runner.dict.levelNode.children.length > 0);
  await game.run(0.1);
  const [level] = runner.dict.levelNode.children;
  const hands = new Hands(level);
  const mark = () => hands.find('errorNode').active;
  await game.perform(level, tap({ x: 120, y: -640 }));
  // Has to be checked before the drag: the mark that the drag brings proves nothing if it was
  // already there.
  expect(mark()).toBe(false);
  await game.perform(level, drag({ x: 0, y: 200 }, { x: 60, y: 200 }));
  expect(mark()).toBe(true);
  await game.perform(level, rub('castle-layer'));
  await game.run(2);
  expect(game.count('game_success1')).toBe(1);
});

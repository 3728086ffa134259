import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../test/game';
import { Cfg, numbered } from '../config';
import { engine, events } from '../engine';
import { ResPath } from '../frame';
import { GameData } from '../game';
import { LevelGameCtrl } from '../game/level-game/ctrl';
import { TOY_MODE } from '../game/modes';
import './places';
import { seeToLosses } from './losses';

let game: Game;
beforeEach(() => {
  const replaceState = (state: object | null) => vi.stubGlobal('history', { state, replaceState });
  replaceState(null);
  const reload = async (leave: () => unknown) => {
    const memory = await leave();
    if (memory) replaceState(memory);
  };
  vi.stubGlobal('arrival', { reload });
});
afterEach(() => {
  game.end();
  vi.unstubAllGlobals();
});

const player = () => GameData.instance;
const levelStands = (times: number) => game.until(() => game.count('game-init') === times);

/** A file gets lost, and once more though it can be had: the page is reloaded. */
async function lose(file: string): Promise<void> {
  const { state } = history;
  events.emit('got-lost', file);
  expect(history.state).toBe(state);
  events.emit('got-lost', file);
  await game.until(() => history.state !== state);
  game.reload();
  seeToLosses();
}

/** Something also gets lost on the way back. */
async function loseTwice(): Promise<void> {
  await lose('a level');
  await lose('a scene');
  await engine.loadScene(ResPath.StartScene);
}

test.each(['wx', 'tt', 'oppo', 'qq', 'ks', 'baidu', 'vivo', 'android', 'ios', 'page'] as const)(
  '%s: who has paid for a level and its hint goes on with both, whatever the map says now',
  async (host) => {
    game = new Game(host, { record: { power: 6, key2: 250 } });
    seeToLosses();
    await engine.loadScene(ResPath.GameScene);
    await levelStands(1);
    LevelGameCtrl.data.setTipNumber(1);
    const had = () => {
      const { data } = LevelGameCtrl;
      return [
        player().getCurLevel(),
        data.shownID,
        data.getTipNumber(),
        player().getPower(),
        player().getKey(),
      ];
    };
    const before = had();
    const levels = Cfg.LevelMap1001.getAll();
    Cfg.LevelMap1001.initByMap(numbered([{ levelID: '-163' }, { levelID: '-167' }]));
    await loseTwice();
    await levelStands(2);
    Cfg.LevelMap1001.initByMap(levels);
    expect([history.state.place, ...had()]).toEqual([null, ...before]);

    // The next level has its price.
    const power = player().getPower();
    events.emit('game-skip');
    await game.until(() => player().getTopLevel() === 1);
    events.emit('game-next');
    await levelStands(3);
    expect(player().getPower()).toBe(power - Number(power < 6));
  },
);

test('a level that is not paid yet is paid after the reload', async () => {
  game = new Game('wx', { record: { power: 0 } });
  seeToLosses();
  await engine.loadScene(ResPath.GameScene);
  await game.until(() => game.isOpen(ResPath.UIPowerNoEnough));
  await loseTwice();
  await game.until(() => game.isOpen(ResPath.UIPowerNoEnough));
});

test('who plays with a toy goes on with it', async () => {
  game = new Game('android');
  seeToLosses();
  player().setGameMode(TOY_MODE);
  player().setTopLevel(0);
  await engine.loadScene(ResPath.GameScene);
  await levelStands(1);
  const { levelID } = Cfg.LevelMap1032.get(3)!;
  events.emit('jumpToLevel', levelID);
  await loseTwice();
  await levelStands(2);
  expect([player().getGameMode(), LevelGameCtrl.data.shownID]).toEqual([TOY_MODE, levelID]);
});

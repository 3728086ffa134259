/*
 * Loses files in a simulated game and checks where the player stands once the page has been
 * reloaded, and what was paid. A test starts a game, calls seeToLosses and waits for a level or a
 * panel; then lose fires the captured pagehide listener, which writes the place to the stubbed
 * sessionStorage before the game reloads. Loading the start scene afterwards leads back to that
 * place. Every test has to set the shared game, because afterEach ends it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../test/game';
import { SmallShelf } from '../../test/smallShelf';
import { Cfg, numbered } from '../config';
import { engine, events } from '../engine';
import { ResPath } from '../frame';
import { GameData } from '../game';
import { LevelGameCtrl } from '../game/level-game/ctrl';
import type { LevelGameView } from '../game/level-game/view';
import { TOY_MODE } from '../game/modes';
import './places';
import { placeBefore, seeToLosses } from './losses';

let game: Game;
/** The new page is on its way: this is called when it takes the place of the present one. */
let hide: (() => void) | null;
beforeEach(() => {
  hide = null;
  // A new shelf for each test, so that no place is left over from the one before.
  vi.stubGlobal('sessionStorage', new SmallShelf());
  vi.stubGlobal('addEventListener', (_: 'pagehide', hear: () => void) => {
    hide = hear;
  });
  // Asks at once whether the page may leave. The first loss of a file answers false, the second
  // runs leave, which adds the pagehide listener.
  vi.stubGlobal('arrival', { reload: (mayLeave: () => unknown) => mayLeave() });
});
afterEach(() => {
  game.end();
  vi.unstubAllGlobals();
});

const player = () => GameData.instance;
/**
 * The count runs on over a reload: 1 for the first level, 2 once it stands again.
 */
const levelStands = (times: number) => game.until(() => game.count('game-init') === times);

async function goOn(): Promise<void> {
  const { level } = game.view(ResPath.LevelGame) as LevelGameView;
  events.emit('game-skip');
  // The next level may only be asked for once the skip has counted.
  await game.until(() => player().getTopLevel() === level);
  events.emit('game-next');
}

/** A file gets lost, and once more though it can be had: the page is reloaded. */
async function lose(file: string, meanwhile = async () => {}): Promise<void> {
  events.emit('got-lost', file);
  await game.run(0.1);
  // One loss alone must not make the page go.
  expect(hide).toBeNull();
  events.emit('got-lost', file);
  await game.until(() => hide !== null);
  await meanwhile();
  // The place is worked out here, from the game as it is now, so this has to come before the
  // reload.
  hide!();
  hide = null;
  game.reload();
  // Starts with an empty set of losses: the new page needs two of its own before it goes.
  seeToLosses();
}

/** Something also gets lost on the way back. */
async function loseTwice(): Promise<void> {
  await lose('a level');
  // Lost before any level is back: presentPlace then hands on the place that is still stored.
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
    // Level 1 now has another row in the map, so only the stored row can bring back the same
    // shownID.
    Cfg.LevelMap1001.initByMap(numbered([{ levelID: '-163' }, { levelID: '-167' }]));
    await loseTwice();
    await levelStands(2);
    Cfg.LevelMap1001.initByMap(levels);
    // The place is null because it is forgotten once the player is back.
    expect([placeBefore(), ...had()]).toEqual([null, ...before]);

    // The next level has its price.
    const power = player().getPower();
    await goOn();
    await levelStands(3);
    // With 5 left, the next level brings it to 4; where 6 are still there, it is expected to cost
    // nothing.
    expect(player().getPower()).toBe(power - Number(power < 6));
  },
);

test('who goes on until a slow page answers is not thrown back, and pays once', async () => {
  game = new Game('wx', { record: { power: 8 } });
  seeToLosses();
  await engine.loadScene(ResPath.GameScene);
  await levelStands(1);
  await lose('a panel', async () => {
    await goOn();
    await levelStands(2);
  });
  await engine.loadScene(ResPath.StartScene);
  await levelStands(3);
  // Two levels at 1 each: 8 - 1 - 1 = 6. Paying again after the reload would leave 5.
  expect([player().getCurLevel(), player().getPower()]).toEqual([2, 6]);
});

test('who has paid for a level that the new version has no longer plays what stands in its place', async () => {
  game = new Game('wx', { record: { power: 9 } });
  seeToLosses();
  await engine.loadScene(ResPath.GameScene);
  await levelStands(1);
  const { data } = LevelGameCtrl;
  const { shownID } = data;
  // The stored row now names a level that can't be found. The copy leaves the row object itself as
  // it was.
  data.row = { ...data.row!, levelID: '-99999' };
  await loseTwice();
  await levelStands(2);
  expect([LevelGameCtrl.data.shownID, player().getPower()]).toEqual([shownID, 8]);
});

test('a level that is not paid yet is paid after the reload', async () => {
  game = new Game('wx', { record: { power: 0 } });
  seeToLosses();
  await engine.loadScene(ResPath.GameScene);
  await game.until(() => game.isOpen(ResPath.UIPowerNoEnough));
  await loseTwice();
  // Unpaid, the place holds no row, so the price is asked for again.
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
  await levelStands(2);
  await loseTwice();
  await levelStands(3);
  expect([player().getGameMode(), LevelGameCtrl.data.shownID]).toEqual([TOY_MODE, levelID]);
});

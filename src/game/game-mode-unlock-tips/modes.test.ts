/*
 * Plays the tips on a locked or opened mode, and the list of side modes, in a simulated game. The
 * tests cover the delay before the tips can be closed, a double tap, videos that are watched,
 * broken off or outlast the tips, and the backend's switch for the list. Scene loading is replaced
 * by a spy, so entering a mode shows up as a recorded call.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg } from '../../config';
import { engine } from '../../engine';
import { RecycleScroll, ResPath } from '../../frame';
import type { VideoCourse } from '../../platform/doubles';
import { UIGameModeSelectCtrl } from '../game-mode-select/ctrl';
import { isPlayable } from '../modes';
import { GameData } from '../record';
import type { UIGameModeUnlockTipsView } from './view';

const DRAWING = 1002;

let game: Game;
/**
 * Read anew at each call, because a new Game or a reload may bring another instance.
 */
const player = () => GameData.instance;
const scenes = () => vi.mocked(engine.loadScene).mock.calls.flat();

// The void matters: vitest takes a function returned from beforeEach for a clean-up, and the spy
// is itself a function.
beforeEach(() => void vi.spyOn(engine, 'loadScene').mockReset().mockResolvedValue());
afterEach(() => game.end());

/**
 * With top at 0 the mode is still locked; the first test passes 20 as the best level in mode 1001,
 * which is enough to open it.
 */
async function tips(switches = {}, top = 0): Promise<UIGameModeUnlockTipsView> {
  game = new Game('android', { switches, record: { topLevels: { 1001: top } } });
  return game.open(ResPath.UIGameModeUnlockTips, DRAWING);
}

test('the tips close after two seconds at the earliest, and lead on once', async () => {
  const view = await tips({ isAuditing: 0 }, 20);
  expect([view.dict.Unlock.active, view.dict.btnClose.active]).toEqual([true, false]);
  await game.run(2);
  expect(view.dict.btnClose.active).toBe(true);
  view.onBtnCloseClick();
  // The second tap must do nothing, so both events are counted once below.
  view.onBtnCloseClick();
  await game.run(1);
  expect([game.count('game-next'), game.count('gamemode-tipsclose')]).toEqual([1, 1]);
  expect(player().getIsNotFirstEnterGameNode(DRAWING)).toBe(true);
  expect(game.isOpen(ResPath.UIGameModeUnlockTips)).toBe(false);
});

test.each<[VideoCourse, boolean, string[]]>([
  ['watched', true, [ResPath.GameScene]],
  ['closed early', false, []],
])('a video that is %s: unlocked %s', async (course, isOpen, opened) => {
  const view = await tips();
  expect(view.dict.Lock.active).toBe(true);
  game.host.playVideo = () => course;
  view.onBtnVideoClick();
  await game.run(0.5);
  expect([player().getGameModeIsUnlock(DRAWING), scenes()]).toEqual([isOpen, opened]);
  // After a reload the unlock can only come from what was saved.
  game.reload();
  expect(player().getGameModeIsUnlock(DRAWING)).toBe(isOpen);
});

test('a video that ends after the tips have closed opens the mode and moves nobody', async () => {
  const view = await tips();
  let end = (_: VideoCourse) => {};
  game.host.playVideo = () =>
    new Promise((resolve) => {
      end = resolve;
    });
  view.onBtnVideoClick();
  await game.run(0.2);
  view.onBtnCloseClick();
  await game.run(1);
  end('watched');
  await game.run(0.5);
  expect([player().getGameModeIsUnlock(DRAWING), scenes()]).toEqual([true, []]);
});

test('the list shows the side modes that the backend allows, and enters them', async () => {
  game = new Game('android');
  const view = await game.open(ResPath.UIGameModeSelect);
  const list = view.dict.GameModeScroll.get(RecycleScroll);
  const { cfgIndexArr } = UIGameModeSelectCtrl.data;
  const playable = Cfg.GameMode.filter({ NewYearMode: '1' }).filter((row) => isPlayable(row.GameModeID));
  expect(cfgIndexArr[0]).toBe(1035);
  expect(cfgIndexArr).toEqual(playable.map((row) => row.GameModeID));
  expect(list.numItems).toBe(cfgIndexArr.length);
  list.onItemClick!(0, list.getItemList()[0]);
  expect([player().getGameMode(), scenes()]).toEqual([cfgIndexArr[0], [ResPath.GameScene]]);
  game.end();

  // Rows now need a BMSFlag of at least 2, and no side mode of the second table has that.
  game = new Game('android', { switches: { GameModeFlag: 2 } });
  // The table is shared by all tests, so its rows are kept here and put back at the end.
  const rows = Cfg.GameMode.getAll();
  Cfg.GameMode.initByMap(Cfg.GameMode_2.getAll());
  const other = await game.open(ResPath.UIGameModeSelect);
  expect(other.dict.GameModeScroll.get(RecycleScroll).numItems).toBe(0);
  Cfg.GameMode.initByMap(rows);
});

/*
 * Checks when the buttons of a newly opened screen can be pressed. A screen that comes by itself
 * has to hold them back at first, as a tap may still be meant for the level below; one that the
 * player asked for has to offer them at once. Each row of the two tables gets a game of its own
 * from `enterLevel`, which puts it into the shared `game`. The helpers and causes read that
 * variable, so they can run only after it.
 */
import { afterEach, expect, test } from 'vitest';
import { Button, events } from '../src/engine';
import { ResPath, type ViewPath } from '../src/frame';
import { GameData } from '../src/game';
import type { HostName } from '../src/platform/doubles';
import { Game } from './game';

let game: Game;
afterEach(() => game.end());

/** What a finger can press now. */
const buttons = (): string[] =>
  game
    .reachable()
    .filter((node) => node.getComponent(Button))
    .map(({ name }) => name);

/**
 * For rows in which entering the level with the given record and switches is cause enough.
 */
const begin = () => {};
const levelStands = () => game.until(() => game.count('game-init') === 1);
/** Twenty seconds in a level, and then five taps that solve nothing. */
async function getStuck(): Promise<void> {
  // The level has to stand first, or the seconds of its loading would count as play.
  await levelStands();
  await game.run(21);
  for (let taps = 0; taps < 5; taps++) await game.touchAt({ x: 375, y: 420 });
}
async function win(): Promise<void> {
  await levelStands();
  // Reports the win by its event, so no puzzle has to be solved.
  events.emit('game_success2');
}

/** What comes over a level by itself: on which host, at what, and with what in the record and the switches. */
const unasked: [path: ViewPath, host: HostName, cause: () => unknown, record?: object, switches?: object][] =
  [
    [ResPath.UIPowerNoEnough, 'wx', begin, { power: 0 }],
    [ResPath.UIPowerNoEnough, 'ks', begin, { power: 2 }],
    [ResPath.UIChallengeLevel, 'wx', begin, { topLevels: { 1001: 8 } }, { challengeLevels: 0 }],
    [ResPath.UILevelVideoTip, 'wx', getStuck],
    [ResPath.UIResultView, 'android', win],
    [ResPath.UIResultView, 'ios', win],
    [ResPath.UIResultView, 'page', win],
    [ResPath.UIResultView, 'wx', win],
    [ResPath.UIResultView, 'ks', win],
    [ResPath.UIResultView, 'baidu', win],
    [ResPath.UIResultView_tt, 'tt', win],
    [ResPath.UIPigResult, 'qq', win],
    [ResPath.UIPigResult, 'oppo', win],
    [ResPath.UIOppoResult, 'vivo', win, { power: 3 }, { ResultVideoAfterLevel: 0 }],
  ];

/** What the player opens himself: on which host, by which buttons of which screen, and which one he taps next. */
const asked: [path: ViewPath, host: HostName, screen: ViewPath, button: string, next: string][] = [
  [ResPath.UISetting, 'android', ResPath.LevelGame, 'btnSetting', 'btnClose'],
  [ResPath.UISkipView, 'wx', ResPath.LevelGame, 'btnNext', 'btnOK'],
  [ResPath.UITipsView, 'page', ResPath.LevelGame, 'btnTips', 'btnBack'],
  [ResPath.UIAddKey, 'ios', ResPath.LevelGame, 'Currency/btnAdd', 'btnClose'],
  [ResPath.UIGiveUpCurrentLevel, 'qq', ResPath.LevelGame, 'btnBack', 'btnStay'],
  [ResPath.UIPowerNoEnough, 'ks', ResPath.UITTPower, 'btnAdd', 'btnAdd'],
];

function enterLevel(host: HostName, given?: object, switches?: object): void {
  // What a row gives comes last and wins. It replaces whole values: a row's `topLevels` takes the
  // place of the one here and isn't merged with it.
  const record = { key2: 500, power: 8, topLevels: { 1001: 2 }, isFristLogin: false, ...given };
  game = new Game(host, { record, switches: { ...switches } });
  const player = GameData.instance;
  player.setCurLevel(player.getTopLevel() + 1);
  events.emit(ResPath.LevelGame);
}

test.each(unasked)(
  '%s on %s takes no tap that was meant for the level',
  async (path, host, cause, given, switches) => {
    enterLevel(host, given, switches);
    await cause();
    await game.until(() => game.isOpen(path));
    // Looks five times, at 0 to 0.4 seconds after the screen was found open.
    for (let tenths = 0; tenths < 5; tenths++) {
      expect(buttons()).toEqual([]);
      await game.run(0.1);
    }
    await game.run(2);
    // Without this a screen that has no buttons at all would pass too.
    expect(buttons()).not.toEqual([]);
  },
);

test.each(asked)('%s on %s hears at once who has asked for it', async (path, host, screen, button, next) => {
  enterLevel(host);
  await levelStands();
  // The button may lie on another screen than the level, as with UITTPower, so that one is waited
  // for as well.
  await game.until(() => game.isOpen(screen));
  await game.run(0.5);
  await game.tap(screen, button);
  await game.until(() => game.isOpen(path));
  // After the same 0.1 seconds a screen that nobody asked for must still show no button.
  await game.run(0.1);
  expect(buttons()).toContain(next);
});

/*
 * Plays the game with one resource held back, and checks what the player is told, what is paid,
 * and what may still open when it comes late. holdBack comes before the step that asks for the
 * resource, and returns the function that lets it arrive. The tests share one variable for the
 * game: each fills it anew, and afterEach ends it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '../../test/game';
import { holdBack } from '../../test/heldBack';
import { reportWon } from '../component/outcome';
import { Cfg, levelPath } from '../config';
import { events } from '../engine';
import { ResPath } from '../frame';
import { LevelGameCtrl } from './level-game/ctrl';
import { GameData } from './record';
import type { UIResultView } from './result/view';

let game: Game;
afterEach(() => {
  vi.restoreAllMocks();
  game.end();
});

/**
 * Seconds after which a load that hasn't come is expected to have been told. A run of 1 stays
 * below that, so a request is then still waited for.
 */
const SILENCE = 7;
const first = () => levelPath(Cfg.LevelMap1001.get(1)!.levelID);
const second = () => levelPath(Cfg.LevelMap1001.get(2)!.levelID);
/**
 * Empty while no level is there, so a length of 1 means that one has arrived.
 */
const shown = () => game.view(ResPath.LevelGame).dict.levelNode.children.map(({ name }) => name);
const toasts = () => game.log.filter(({ name }) => name === ResPath.UIFloatText).length;

async function play(): Promise<void> {
  game = new Game('wx', { record: { power: 8, key2: 250 } });
  await game.open(ResPath.LevelGame);
  await game.until(() => shown().length === 1);
}

test('a level that does not come is told after some seconds, and costs once when it comes', async () => {
  await play();
  const arrive = holdBack(second());
  events.emit('game-skip');
  await game.until(() => game.isOpen(ResPath.UIResultView));
  events.emit('game-next');
  await game.run(SILENCE);
  const { btnRestart } = game.view(ResPath.LevelGame).dict;
  // The restart button stands out by its size while there is no level, and is back at a scale of 1
  // once the level has come.
  expect([shown(), toasts(), btnRestart.scale > 1]).toEqual([[], 1, true]);
  events.emit('onRestartBtn');
  await game.run(SILENCE);
  expect([shown(), toasts()]).toEqual([[], 2]);
  arrive();
  await game.until(() => shown().length === 1);
  await game.run(1);
  expect([second().endsWith(shown()[0]), btnRestart.scale]).toEqual([true, 1]);
  // Of 8 points the first level took one and the second one, though it was asked for twice: 6 are
  // left. The two paths have to differ, or the second level would prove nothing.
  expect([GameData.instance.getPower(), toasts(), first() === second()]).toEqual([6, 2, false]);
});

test('a panel that does not come is told each time it is asked for, and comes when it is asked for again', async () => {
  await play();
  const arrive = holdBack(ResPath.UISkipView);
  for (const times of [1, 2]) {
    await game.tap(ResPath.LevelGame, 'btnNext');
    await game.run(SILENCE);
    expect([game.count('not-loaded'), game.isOpen(ResPath.UISkipView)]).toEqual([times, false]);
  }
  arrive();
  await game.run(1);
  // Both requests were given up by now, so the arrival alone opens nothing; a new tap has to ask.
  expect(game.isOpen(ResPath.UISkipView)).toBe(false);
  await game.tap(ResPath.LevelGame, 'btnNext');
  await game.until(() => game.isOpen(ResPath.UISkipView));
  await game.run(SILENCE);
  // Asked for three times, the panel may still be in the tree only once.
  expect(
    game.view(ResPath.UISkipView).node.parent!.parent!.children.filter(({ name }) => name === 'UISkipView'),
  ).toHaveLength(1);
  expect(game.count('not-loaded')).toBe(2);
});

test.each([
  ['btnTips', ResPath.UITipsView],
  ['btnNext', ResPath.UISkipView],
])('what %s was tapped for also comes when the level begins anew meanwhile', async (button, panel) => {
  await play();
  LevelGameCtrl.data.setTipNumber(1);
  const arrive = holdBack(panel);
  await game.tap(ResPath.LevelGame, button);
  events.emit('onRestartBtn');
  // Shorter than SILENCE, so the request from before the restart hasn't been given up yet.
  await game.run(1);
  arrive();
  await game.until(() => game.isOpen(panel));
});

test('a hint that does not come is not paid for when it comes after all', async () => {
  game = new Game('android', { record: { key2: 250 } });
  await game.open(ResPath.LevelGame);
  await game.until(() => shown().length === 1);
  const arrive = holdBack(ResPath.UITipsView);
  await game.tap(ResPath.LevelGame, 'btnTips');
  await game.run(SILENCE);
  arrive();
  await game.run(1);
  // The 250 coins are untouched after the late arrival. The second tap opens the hint and takes
  // 50, which leaves 200.
  expect([game.count('not-loaded'), GameData.instance.getKey()]).toEqual([1, 250]);
  await game.tap(ResPath.LevelGame, 'btnTips');
  await game.until(() => game.isOpen(ResPath.UITipsView));
  expect(GameData.instance.getKey()).toBe(200);
});

test.each([
  ['tt', ResPath.UIResultView_tt],
  ['vivo', ResPath.UIOppoResult],
  ['qq', ResPath.UIQQShare],
] as const)(
  "%s: the result's own page doesn't stay over the next level when it comes late",
  async (host, page) => {
    const arrive = holdBack(page);
    game = new Game(host, { record: { power: 1 }, switches: { ResultVideoAfterLevel: 0 } });
    const result = await game.open<UIResultView>(ResPath.UIResultView, 3);
    await game.run(SILENCE);
    result.onLevelNext();
    await game.run(1);
    arrive();
    await game.run(2);
    // The count of 1 shows that the page was asked for. Without it the test would also pass if
    // nobody had wanted the page.
    expect([game.count(page), game.isOpen(page)]).toEqual([1, false]);
  },
);

test('a win goes on without a result that does not come, which then stays away', async () => {
  await play();
  const arrive = holdBack(ResPath.UIResultView);
  events.emit('game-skip');
  await game.run(SILENCE);
  await game.until(() => shown().length === 1);
  expect(second().endsWith(shown()[0])).toBe(true);
  arrive();
  await game.run(1);
  expect(game.isOpen(ResPath.UIResultView)).toBe(false);
});

test('nor does it wait for a theme whose announcement does not come', async () => {
  game = new Game('tt', { record: { power: 8, topLevels: { 1001: 19 } } });
  GameData.instance.setCurLevel(20);
  holdBack(ResPath.UIGameModeUnlockTips);
  await game.open(ResPath.LevelGame);
  events.emit('game-skip');
  await game.until(() => game.isOpen(ResPath.UIResultView_tt));
  await game.run(1);
  await game.tap(ResPath.UIResultView_tt, 'btnClose');
  await game.run(SILENCE);
  // The win leads from level 20 to 21, though the announcement was asked for and never came.
  expect([game.count(ResPath.UIGameModeUnlockTips), GameData.instance.getCurLevel()]).toEqual([1, 21]);
});

const ways: [name: string, leave: () => unknown][] = [
  ['is won', () => reportWon()],
  ['is left', () => events.emit('onBtnBackClick2')],
];
test.each([
  ['wx', ResPath.UISkipView, 'btnNext', {}],
  ['wx', ResPath.UIBeforeVideoTip, 'btnTips', { Adpannel: 1 }],
  ['qq', ResPath.UIGiveUpCurrentLevel, 'btnBack', {}],
] as const)(
  '%s: %s stays away when it comes late, and the level is won or left',
  async (host, panel, button, switches) => {
    for (const [name, leave] of ways) {
      const arrive = holdBack(panel);
      const key2 = panel === ResPath.UISkipView ? 250 : 0;
      game = new Game(host, { record: { power: 8, key2 }, switches });
      await game.open(ResPath.LevelGame);
      await game.until(() => shown().length === 1);
      await game.tap(ResPath.LevelGame, button);
      leave();
      await game.run(1);
      arrive();
      await game.run(2);
      expect([game.count(panel), game.isOpen(panel)], name).toEqual([1, false]);
      // Two games run in one test, but afterEach runs once: what belongs to the first has to go
      // before the second starts. The last game is ended twice, so end has to bear that.
      vi.restoreAllMocks();
      game.end();
    }
  },
);

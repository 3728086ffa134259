/*
 * Plays the same buttons with one tap and with two quick ones, each time in a new game, and
 * compares what is left: the saved record, the level, the scene and the open views. Further tests
 * hold a resource back to see where taps go while something loads, and count the click sounds of a
 * button. The helpers all work on the shared variable `game`, so a game must be made before they
 * are called and ended before the next one takes its place.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { levelPath } from '../src/config';
import {
  audio,
  Button,
  engine,
  host,
  middleOf,
  type Node,
  type Point,
  type Prefab,
  resources,
  touch,
} from '../src/engine';
import { Manager, ResPath, View, type ViewPath } from '../src/frame';
import { GameData } from '../src/game';
import { LevelGameCtrl } from '../src/game/level-game/ctrl';
import type { UILevelSelectView } from '../src/game/level-select/view';
import { controllers } from '../src/launch/controllers';
import gameScene from '../src/launch/kestrowl_game1';
import startScene from '../src/launch/kestrowl_start1';
import { officeControllers } from '../src/office';
import { UIGuideCtrl } from '../src/office/guide/ctrl';
import type { HostName } from '../src/platform/doubles';
import { Game } from './game';
import { holdBack } from './heldBack';

/** Every screen that opens over a level, with what it is told. */
const screens: [path: ViewPath, ...told: unknown[]][] = [
  [ResPath.LevelGame],
  [ResPath.UITTPower],
  [ResPath.UITipsView],
  [ResPath.UISkipView],
  [ResPath.UIAddKey],
  [ResPath.UISetting],
  [ResPath.UIBeforeVideoTip, 0],
  [ResPath.UIBeforeVideoTip, 1],
  [ResPath.UILevelVideoTip],
  [ResPath.UIGiveUpCurrentLevel],
  [ResPath.UIPowerNoEnough, 0],
  [ResPath.UIPowerNoEnough, 1],
  [ResPath.UIPowerNoEnough, 2],
  [ResPath.UIPowerNoEnough, 3],
  [ResPath.UIChallengeLevel, 3],
  [ResPath.UIChallengeLevelConfirm, 3],
  [ResPath.UIResultView, 3],
  [ResPath.UIPigResult, 3],
  [ResPath.UIPigReward],
  [ResPath.UIGetFans, 3],
  [ResPath.UIOppoResult],
  [ResPath.UIQQShare],
  [ResPath.UIResultView_tt, {}],
  [ResPath.UIGameModeUnlockTips, 1002],
  [ResPath.UIItemInfoTips, { id: 1, type: 0, isGet: false }],
  [ResPath.UIRole],
  [ResPath.UIRoleInfo],
  [ResPath.UIFollowPanel],
  [ResPath.UILevelSelectView],
  [ResPath.UIGameModeSelect],
];

/** Some buttons lead to these, which stand at once. */
const scenes: Record<string, Prefab> = {
  [ResPath.StartScene]: startScene,
  [ResPath.GameScene]: gameScene,
};
resources.provide('scene', (name) => (name in scenes ? () => scenes[name] : null));

/** With coins, with stamina, and with the panels that some makers want before a video. */
const worlds: [HostName, Record<string, unknown>][] = [
  ['android', {}],
  ['wx', {}],
  ['wx', { Adpannel: 1 }],
  ['tt', { Adpannel: 2 }],
];

let game: Game;
// This also runs after a failed expectation. Without the restoring, a load that holdBack keeps
// waiting would stay replaced in the next test.
afterEach(() => {
  game.end();
  vi.restoreAllMocks();
});

const buttonsIn = (node: Node): Node[] =>
  node
    .getComponentsInChildren(Button)
    .map((button) => button.node)
    .filter((each) => each.activeInHierarchy);

/** The buttons of a screen over a level that is played. */
async function open(world: number, path: ViewPath, told: unknown[]): Promise<Node[]> {
  const [hostName, switches] = worlds[world];
  const record = { key2: 500, power: 8, topLevels: { 1001: 2 }, isFristLogin: false };
  game = new Game(hostName, { record, switches });
  // Videos take a while, and the second tap comes meanwhile.
  game.host.playVideo = () => new Promise((end) => void host.setTimeout(() => end('watched'), 1000));
  GameData.instance.setCurLevel(3);
  await game.open(ResPath.LevelGame);
  // The level has to be in play before anything opens over it, so that each screen meets the same
  // state below.
  await game.until(() => game.count('game-init') === 1);
  // The level's own screen is in the list too and stands already, so it is not opened a second
  // time.
  if (path !== ResPath.LevelGame) await game.open(path, ...told);
  // Some buttons come late.
  await game.run(2.5);
  return buttonsIn(game.view(path).node);
}

/**
 * Holds for 0.05 s and waits 0.1 s, so a second tap begins about 0.15 s after the first, long
 * before a video of one second has ended.
 */
async function tapAt(place: Point): Promise<void> {
  touch.input('start', 1, place);
  await game.run(0.05);
  touch.input('end', 1, place);
  await game.run(0.1);
}

/** What flies by above everything. */
const TOAST = 'FloatTextView';

/**
 * Sorted, so that the order in the tree makes no difference. Names are not merged: a view that a
 * second tap opened twice stands here twice and shows in the comparison.
 */
const openViews = (): string[] =>
  Manager.UI.root
    .getComponentsInChildren(View)
    .filter(({ node }) => node.activeInHierarchy && node.name !== TOAST)
    .map(({ node }) => node.name)
    .sort();

/** What the player has, and sees, after some taps on a place, one right after the other. */
async function recordAfter(taps: number, place: Point): Promise<Record<string, unknown>> {
  for (let tap = 0; tap < taps; tap++) await tapAt(place);
  // Long enough for a video of one second to end and for what follows it to settle.
  await game.run(4);
  const player = GameData.instance;
  // The record is read from the storage, so what the player holds in memory must be written there
  // first.
  player.saveData();
  const record = JSON.parse(host.storage.get('vipra3')!);
  return { ...record, level: player.getCurLevel(), scene: engine.scene!.name, views: openViews() };
}

// The first opening only tells how many buttons there are and their names. Each button then gets
// two fresh openings, one per number of taps: a screen with 5 buttons is opened 11 times in each
// world.
test.each(screens)('%s: two taps on a button do what one does', async (path, ...told) => {
  for (const world of worlds.keys()) {
    const buttons = await open(world, path, told);
    for (const [index, { name }] of buttons.entries()) {
      const records = [];
      for (const taps of [1, 2]) {
        game.end();
        // The nodes listed before belong to a game that has ended, so the button is looked up
        // again by its index. This relies on the buttons coming in the same order at each opening.
        records.push(await recordAfter(taps, (await open(world, path, told))[index].worldPosition));
      }
      expect(records[1], `${name}, in world ${world}`).toEqual(records[0]);
    }
    game.end();
  }
});

test.each<[string, string, ViewPath, Point]>([
  [
    'a level in the lowest row of the list, where the game has its hints',
    ResPath.GameScene,
    ResPath.UILevelSelectView,
    { x: 300, y: 100 },
  ],
  [
    'the cross of the themes, below which a mode begins',
    ResPath.StartScene,
    ResPath.UIGameModeSelect,
    { x: 58, y: 1276 },
  ],
])('two taps on %s do what one does', async (_, scene, path, place) => {
  const records = [];
  for (const taps of [1, 2]) {
    game = new Game('android', { record: { key2: 500, topLevels: { 1001: 221 }, isFristLogin: false } });
    await engine.loadScene(scene);
    await game.open(path);
    // The place is fixed on the screen and not taken from a button, because what matters is what
    // lies there once the first tap has done its work.
    records.push(await recordAfter(taps, place));
    game.end();
  }
  expect(records[1]).toEqual(records[0]);
});

test("two taps on the guide's last words, below which a tab of the office lies, do what one does", async () => {
  const records = [];
  for (const taps of [1, 2]) {
    game = new Game('android', { screens: [...controllers, ...officeControllers] });
    const { data } = UIGuideCtrl;
    // The office begins without its first lesson.
    data.setGuideIsFinish(3, 1);
    await game.open(ResPath.IdleGame);
    await game.until(() => game.isOpen(ResPath.UIIdleGameCommon));
    // The end of his last one.
    data.initGuide(4);
    data.setGuideStep(5);
    await game.open(ResPath.UIGuide);
    // He has finished speaking.
    await game.run(4);
    // The tap goes to where the tab lies, though the guide is still above it. Once the first tap
    // has sent the guide away, a second one could reach the tab.
    records.push(await recordAfter(taps, game.view(ResPath.UIIdleGameCommon).dict.btnOffice.worldPosition));
    game.end();
  }
  // If the guide stayed open after one tap, both records could be equal without telling anything.
  expect(records[0].views).not.toContain('UIGuide');
  expect(records[1]).toEqual(records[0]);
});

test('however late a level comes, the second tap for it touches nothing there; a first one is heard at once', async () => {
  game = new Game('android', { record: { topLevels: { 1001: 5 } } });
  await engine.loadScene(ResPath.GameScene);
  const { levelScroll } = await game.open<UILevelSelectView>(ResPath.UILevelSelectView);
  // It has scrolled to the latest level.
  await game.run(1);
  // Must stand before the tap that asks for the level. Only this one path waits; other loads go
  // through. Level 6 is the item with index 5 in the list.
  const arrive = holdBack(levelPath(LevelGameCtrl.data.getLevelID(6)));
  const place = middleOf(levelScroll!.getItemList()[5]);
  await tapAt(place);
  await game.run(1);
  arrive();
  await game.until(() => game.count('game-init') === 1);
  let touched = 0;
  LevelGameCtrl.data.shownLevel!.on('start', () => touched++);
  // The same place again, but now the level lies there instead of the list.
  await tapAt(place);
  expect(touched).toBe(0);
  await tapAt({ x: 375, y: 400 });
  expect(touched).toBe(1);
});

test('quick taps on a level all count, also when the stamina comes late, and where a dialog has had its cross', async () => {
  game = new Game('wx', { record: { key2: 500, power: 8, topLevels: { 1001: 2 }, isFristLogin: false } });
  GameData.instance.setCurLevel(3);
  // Held back before the level opens, so that the first five taps come without the stamina panel
  // and the next five after it was let through.
  const arrive = holdBack(ResPath.UITTPower);
  await game.open(ResPath.LevelGame);
  await game.until(() => game.count('game-init') === 1);
  let touched = 0;
  LevelGameCtrl.data.shownLevel!.on('start', () => touched++);
  const hammer = async (place: Point) => {
    for (let taps = 0; taps < 5; taps++) await tapAt(place);
  };
  await hammer({ x: 375, y: 600 });
  arrive();
  await hammer({ x: 375, y: 600 });
  expect(game.isOpen(ResPath.UITTPower)).toBe(true);
  // Five taps before the panel was let through and five after: none may be swallowed as a repeated
  // one.
  expect(touched).toBe(10);
  const { x, y } = (await game.open(ResPath.UISkipView)).dict.btnClose.worldPosition;
  await tapAt({ x, y });
  await game.until(() => !game.isOpen(ResPath.UISkipView));
  await game.run(0.1);
  // These taps fall 60 below the cross that was just tapped, close to it in place and time, and
  // still all five must count: 10 + 5 = 15.
  await hammer({ x, y: y - 60 });
  expect(touched).toBe(15);
});

/** An egg and a pig sound otherwise, and the page below OPPO's offer clicks for it. */
const clicksItself = ({ name }: Node) => !/^egg|^btnHit$/.test(name) && !game.isOpen(ResPath.UIOppoResult);

test.each(screens)('%s: each button clicks once', async (path, ...told) => {
  let clicks = 0;
  const stop = audio.watch(({ sound }) => void (clicks += Number(sound.name === 'click')));
  for (const world of worlds.keys()) {
    const { length } = await open(world, path, told);
    for (let index = 0; index < length; index++) {
      game.end();
      const button = (await open(world, path, told))[index];
      // A button whose middle is covered by something else would not get the tap, so it is passed
      // over.
      if (touch.takerAt(button.worldPosition) !== button || !clicksItself(button)) continue;
      // Clicks are heard in two ways, as a sound and as an event. Taking the sum right before the
      // tap leaves out what sounded while the screen opened.
      const before = clicks + game.count('sound-play');
      await tapAt(button.worldPosition);
      expect(clicks + game.count('sound-play') - before, `${button.name}, in world ${world}`).toBe(1);
    }
    game.end();
  }
  stop();
});

/*
 * Plays the office, the map, the guide and the rewards through their real screens, on a simulated
 * host with a clock that the tests move. Each test starts from empty records and a new game, sets
 * levels or gold directly in the data, and then taps, holds or emits events as a player or another
 * part of the game would. What stands on the screen and what the data hold is compared afterwards.
 * Every test also fails if it has shown a Chinese text that has no translation.
 */
import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Game } from '../../test/game';
import { ShownTexts } from '../../test/shownTexts';
import {
  DESIGN,
  engine,
  errors,
  events,
  hold,
  Label,
  type Move,
  type Place,
  type Point,
  resources,
  Sprite,
  screen,
  setWindowSize,
  touch,
} from '../engine';
import { BigNum, Data, ResPath, type View } from '../frame';
import { GameData } from '../game';
import { controllers } from '../launch/controllers';
import { videoIcon } from '../look';
import type { HostName } from '../platform/doubles';
import type { UIAdviserView } from './adviser/view';
import { UIGuideCtrl } from './guide/ctrl';
import { UIHomeCtrl } from './home/ctrl';
import type { UIHomeView } from './home/view';
import { IdleGameCtrl } from './idle-game/ctrl';
import { officeControllers } from './index';
import type { UIOfficeView } from './office/view';
import { UIOfflineRewardCtrl } from './offline-reward/ctrl';
import { GuideButton } from './tables';

let game: Game;
let texts: ShownTexts;

// Loaded ahead, screens open within a few steps.
beforeAll(async () => {
  await Promise.all(
    Object.values(import.meta.glob('./{*,art}/{prefab,advisers,buildings,items,map,rivals}.ts')).map((load) =>
      load(),
    ),
  );
});
async function begin(host: HostName): Promise<void> {
  // The records outlive a game, so they are emptied before the controllers of the next one are
  // made.
  Data.allData.clear();
  game = new Game(host, { screens: [...controllers, ...officeControllers] });
  await game.run(0.1);
}
beforeEach(async () => {
  // Listens before the game begins, so that the first texts are caught too.
  texts = new ShownTexts('en');
  await begin('android');
});
afterEach(() => {
  // Checked after every test, so a forgotten translation fails whichever test happens to show it.
  expect(texts.chinese, 'texts that no words.ts translates').toEqual([]);
  texts.end();
  game.end();
});

/** The guide has nothing more to tell. */
function learnAll(): void {
  // Keys of an object are strings, hence the conversions back to numbers.
  for (const [group, steps] of Object.entries(UIGuideCtrl.data.configByGuideIndex)) {
    for (const step of Object.keys(steps)) UIGuideCtrl.data.setGuideIsFinish(Number(group), Number(step));
  }
}
const officeScreens = [
  ResPath.IdleGame,
  ResPath.UIHome,
  ResPath.UIIdleGameCommon,
  ResPath.UIAdviser,
  ResPath.UIOffice,
  ResPath.UIRankView,
  ResPath.UIAim,
  ResPath.UIGlobalMultTips,
];
/**
 * Takes the text of the first component that has a `string`; a node without one makes the test
 * throw.
 */
const read = (view: View, name: string) =>
  view.dict[name].components.find((each): each is Label => 'string' in each)!.string;
const tap = (path: string, name: string) => game.tap(path, name);

/**
 * The guide is finished first, so that none of its lessons gets in the way of the taps. The bar
 * with the tabs comes after the office itself, and has to be awaited before a tab can be tapped.
 */
async function enterOffice(level = 12): Promise<void> {
  learnAll();
  IdleGameCtrl.data.setAdviserLevelByID(1, level);
  await game.open(ResPath.IdleGame);
  await game.until(() => game.isOpen(ResPath.UIIdleGameCommon));
}

test('a tab opens its page, another one takes its place, and the same one leads back', async () => {
  await enterOffice();
  // Being open isn't enough: the page's node has to be active as well.
  const isShown = (path: string) => game.isOpen(path) && game.view(path).node.activeInHierarchy;
  const shown = () => [ResPath.UIAdviser, ResPath.UIOffice, ResPath.UIRankView].filter(isShown);
  await tap(ResPath.UIIdleGameCommon, 'btnAdviser');
  await game.run(0.5);
  expect(shown()).toEqual([ResPath.UIAdviser]);
  await tap(ResPath.UIIdleGameCommon, 'btnOffice');
  // Tapped with no pause after the tab before, so the office page may still be on its way; it
  // mustn't appear beside the list.
  await tap(ResPath.UIIdleGameCommon, 'btnRank');
  await game.run(1);
  expect(shown()).toEqual([ResPath.UIRankView]);
  await tap(ResPath.UIIdleGameCommon, 'btnRank');
  await game.run(0.5);
  expect(shown()).toEqual([]);
  await tap(ResPath.UIIdleGameCommon, 'btnMap');
  await game.until(() => game.isOpen(ResPath.UIHome));
  await game.run(0.5);
  expect([game.isOpen(ResPath.IdleGame), game.isOpen(ResPath.UIIdleGameCommon)]).toEqual([false, false]);
  // Once the map is open the office has to count as left, or the time there wouldn't be paid as an
  // absence.
  expect(IdleGameCtrl.data.getIdleIsOffline()).toBe(true);
});

/** Two thumbs are lifted in the same step. */
const thumbs =
  (first: Place, second: Place): Move =>
  async (hands) => {
    await hands.down(first, 0);
    await hands.down(second, 1);
    // Lifting both without waiting in between lets the two clicks fall together, before the first
    // has led anywhere.
    await Promise.all([hands.up(0), hands.up(1)]);
  };
/**
 * The result follows the order of this list, not the order of opening, and the expected arrays
 * have to do the same.
 */
const standing = () =>
  [...officeScreens, ResPath.LevelGame].filter(
    (path) => game.isOpen(path) && game.view(path).node.activeInHierarchy,
  );

// The map is pressed first in two cases and last in one, so the outcome can't hang on which thumb
// came first.
test.each([
  ['btnMap', 'btnRank'],
  ['btnMap', 'btnGlobalMultHelp'],
  ['btnGlobalMultHelp', 'btnMap'],
])('two thumbs on %s and %s lead to the map alone', async (first, second) => {
  IdleGameCtrl.data.addGlobalMult(new BigNum(2));
  await enterOffice();
  await game.perform(game.view(ResPath.UIIdleGameCommon).node, thumbs(first, second));
  await game.until(() => game.isOpen(ResPath.UIHome));
  await game.run(1);
  expect(standing()).toEqual([ResPath.UIHome]);
});

test('two taps on the way to the map, on to the office or on one of its tabs lead no further than one', async () => {
  learnAll();
  IdleGameCtrl.data.setAdviserLevelByID(1, 1);
  // The map's cross leads to another scene, so a call of `loadScene` would show that a tap had hit
  // it.
  const leave = vi.spyOn(engine, 'loadScene');
  onTestFinished(() => leave.mockRestore());
  const { btnClose, btnIdleGame } = (await game.open(ResPath.UIHome)).dict;
  // The places are noted while the map stands, because it is closed before the first touch.
  const [cross, office] = [btnClose.worldPosition, btnIdleGame.worldPosition];
  await UIHomeCtrl.instance.close();
  // The start screen has the map's button where the map has its cross.
  await game.touchAt(cross);
  events.emit(ResPath.UIHome);
  await game.until(() => game.isOpen(ResPath.UIHome));
  // The second touch lands where the cross now is, just after the map has come; it has to be
  // ignored.
  await game.touchAt(cross);
  expect(leave).not.toHaveBeenCalled();
  const tapTwice = async (place: Point) => {
    // No time is let pass between the touches. The second after them shows whether the extra one
    // has opened or closed something.
    for (let taps = 0; taps < 2; taps++) await game.touchAt(place);
    await game.run(1);
  };
  await tapTwice(office);
  expect(standing()).toEqual([ResPath.IdleGame, ResPath.UIIdleGameCommon]);
  await tapTwice(game.view(ResPath.UIIdleGameCommon).dict.btnAdviser.worldPosition);
  expect(standing()).toEqual([ResPath.IdleGame, ResPath.UIIdleGameCommon, ResPath.UIAdviser]);
});

test('two thumbs on a level and the office lead to the level alone', async () => {
  learnAll();
  IdleGameCtrl.data.setAdviserLevelByID(1, 1);
  const map = await game.open(ResPath.UIHome);
  // The guide knows the node of the first level, which lets the test press it together with a
  // named button.
  const level = UIGuideCtrl.data.getGuideButtonInfo(GuideButton.firstLevel)!.node;
  await game.perform(map.node, thumbs(level, 'btnIdleGame'));
  await game.run(2);
  expect(standing()).toEqual([ResPath.LevelGame]);
});

test('an office that got lost on its way bars no level, and comes when it is asked for again', async () => {
  learnAll();
  IdleGameCtrl.data.setAdviserLevelByID(1, 1);
  await game.open(ResPath.UIHome);
  let arrive = () => {};
  // The executor runs at once, so `arrive` already releases the line when it is called further
  // down.
  const line = new Promise<void>((open) => {
    arrive = open;
  });
  const load = resources.load.bind(resources);
  const held = vi.spyOn(resources, 'load').mockImplementation(async (kind, path) => {
    // Only the office is held back. Whatever else the map or the level needs loads as usual.
    if (path === ResPath.IdleGame) await line;
    return load(kind, path) as never;
  });
  onTestFinished(() => held.mockRestore());
  await tap(ResPath.UIHome, 'btnIdleGame');
  // Seven seconds on, the office is still missing, and a level has to open all the same.
  await game.run(7);
  const level = UIGuideCtrl.data.getGuideButtonInfo(GuideButton.firstLevel)!.node;
  await game.perform(level, hold(level, 0.1));
  await game.run(1);
  expect(standing()).toEqual([ResPath.LevelGame]);
  await game.open(ResPath.UIHome);
  await tap(ResPath.UIHome, 'btnIdleGame');
  // Both requests for the office are released together, the lost one and the new one; one office
  // has to stand, and to count as entered.
  arrive();
  await game.run(2);
  expect([standing(), IdleGameCtrl.data.getIdleIsOffline()]).toEqual([
    [ResPath.IdleGame, ResPath.UIIdleGameCommon],
    false,
  ]);
});

test('a finger that stays on the button buys level after level, until the gold is gone', async () => {
  await enterOffice(1);
  const page = await game.open<UIAdviserView>(ResPath.UIAdviser);
  const level = () => IdleGameCtrl.data.getAdviserLevelByID(1);
  // A press of 0.9 seconds buys one level, from 1 to 2; the next, of 2 seconds, buys two more, up
  // to 4.
  await game.perform(page.node, hold('btnInfoUpgrade', 0.9));
  expect(level()).toBe(2);
  await game.perform(page.node, hold('btnInfoUpgrade', 2));
  expect([level(), read(page, 'lblInfoCurrLevel')]).toEqual([4, 'LV.4']);
  await game.run(2.1);
  // The gold is used up, so the button changes to the state that says so.
  expect([page.dict.notGold.active, page.dict.haveGold.active]).toEqual([true, false]);
  page.chooseItem(4);
  expect(read(page, 'lblLockDesc')).toBe('Joins us after level 35 on the map');
});

test('what is promised waits on the map of the main series, also for who has just played a theme', async () => {
  // 1012 is a theme. The promised level belongs to the main series, so the way there has to switch
  // the mode back.
  GameData.instance.setGameMode(1012);
  await enterOffice();
  await tap(ResPath.UIIdleGameCommon, 'btnAdviser');
  await game.run(0.5);
  const page = game.view(ResPath.UIAdviser) as UIAdviserView;
  page.chooseItem(9);
  expect(read(page, 'lblLockDesc')).toBe('Joins us after level 85 on the map');
  await tap(ResPath.UIAdviser, 'btnGoto');
  await game.until(() => game.isOpen(ResPath.UIHome));
  expect(GameData.instance.isFirstGameMode()).toBe(true);
});

test('only who can build a bigger office is told to', async () => {
  await enterOffice(50);
  const page = await game.open<UIAdviserView>(ResPath.UIAdviser);
  // At level 50 the adviser is held up by the size of the office, which can still grow.
  expect(read(page, 'lblHold')).toBe('No room to grow. Build a bigger office!');
  // With office 8 and level 910 there is nothing left to build or learn, and the text has to say
  // that instead.
  IdleGameCtrl.data.setOfficeLevelByID(8, 1);
  IdleGameCtrl.data.setAdviserLevelByID(1, 910);
  expect(read(page, 'lblHold')).toBe('Top of the class. Nothing left to teach!');
});

test('the open list of the rich moves with what comes in', async () => {
  await enterOffice();
  const list = await game.open(ResPath.UIRankView);
  const mine = () => ['rank', 'money'].map((name) => list.dict.myItem.find(name)!.get(Label).string);
  expect(mine()).toEqual(['26', '300']);
  // 1300 gold isn't enough to pass anybody: the amount changes and the place stays. With 2300 the
  // player moves up to 25, which makes the view show the whole list anew.
  IdleGameCtrl.data.addIdleGold(new BigNum(1000));
  // No time passes after the gold is added, so the row has to be right by the time the call
  // returns. For that the controller must rank the player before the view reads the place.
  expect(mine()).toEqual(['26', '1.30K']);
  IdleGameCtrl.data.addIdleGold(new BigNum(1000));
  expect(mine()).toEqual(['25', '2.30K']);
});

test('an office is built before the eyes of whoever has the gold', async () => {
  await enterOffice();
  const page = await game.open<UIOfficeView>(ResPath.UIOffice);
  expect([page.dict.stateLock.active, page.dict.lockVideoIcon.active]).toEqual([true, true]);
  // 2 with unit 4 is 20000 gold, enough for the next office.
  IdleGameCtrl.data.addIdleGold(new BigNum(2, 4));
  await tap(ResPath.UIOffice, 'btnUnlock');
  await game.run(1);
  // Office 2 takes 600 seconds to build, and 598 of them are left.
  expect([page.dict.stateBuilding.active, read(page, 'lblBuildCost')]).toEqual([true, '09:58']);
  await tap(ResPath.UIOffice, 'btnBuild');
  await game.run(1);
  // The second button ends the wait at once instead of after ten minutes.
  expect([page.dict.stateUsing.active, IdleGameCtrl.data.getCurUseOfficeID()]).toEqual([true, 2]);
});

test('where there are no videos the office promises none, and builds for gold', async () => {
  // A game on another host has already begun before the test, and has to end before the new one
  // starts.
  game.end();
  await begin('vivo');
  await enterOffice();
  const promises = () =>
    engine
      .scene!.getComponentsInChildren(Sprite)
      .filter(({ frame, node }) => frame === videoIcon && node.activeInHierarchy);
  // The places that could offer a video are called up one after the other: the buff, the advisers,
  // the office and the reward for an absence.
  events.emit('show-buff');
  await game.open(ResPath.UIAdviser);
  await game.run(4);
  expect(promises()).toEqual([]);
  const { dict } = await game.open(ResPath.UIOffice);
  // Tapped without enough gold, where a video could otherwise be offered.
  await tap(ResPath.UIOffice, 'btnUnlock');
  expect(promises()).toEqual([]);
  IdleGameCtrl.data.addIdleGold(new BigNum(2, 4));
  await tap(ResPath.UIOffice, 'btnUnlock');
  await game.run(1);
  expect([dict.stateBuilding.active, promises()]).toEqual([true, []]);
  await game.open(ResPath.UIOfflineReward, 600);
  // The page for the absence has to leave out the triple reward, and no floating message may have
  // been shown along the way.
  expect([promises(), game.count(ResPath.UIFloatText)]).toEqual([[], 0]);
});

test('what comes in while the office is open counts as earned, and is told', async () => {
  await enterOffice();
  const { data } = IdleGameCtrl;
  for (const gain of [50, 50]) {
    const before = game.count('add-gold');
    data.addIdleGold(new BigNum(gain));
    await game.run(0.7);
    // Exactly one event for each gain, neither none nor one for every step of the 0.7 seconds.
    expect(game.count('add-gold')).toBe(before + 1);
  }
  // 300 at the start and twice 50. The string ends in a space where the number has no unit.
  expect([data.getIdleGold().getNumStr(), data.getTotalGold().getNumStr()]).toEqual(['400 ', '400 ']);
  // Tells the last gain alone, not the sum of both.
  expect(read(game.view(ResPath.IdleGame), 'lblGain')).toBe('+50');
});

test('a failed video for triple gold still pays it once', async () => {
  game.host.playVideo = () => 'closed early';
  await enterOffice();
  const page = await game.open(ResPath.UIOfflineReward, 600);
  // The count takes 1.2 seconds, so after 2 it shows the full sum: 600 seconds at 1.2 gold make
  // 720.
  await game.run(2);
  expect(read(page, 'lblOfflineGold')).toBe('720');
  await tap(ResPath.UIOfflineReward, 'btnRewardMult');
  await game.run(1);
  expect(UIOfflineRewardCtrl.data.getOfflineTime()).toBe(0);
  // 300 and 720 make 1020, kept as 1.02 with a unit of thousands. A triple payment would give
  // 2.46.
  expect(IdleGameCtrl.data.getIdleGold()._num).toBeCloseTo(1.02, 1);
});

test('an absence during the video for triple gold is paid with it, and leaves no empty page', async () => {
  // The video lasts three minutes: 150 seconds pass during the second absence and 30 after it.
  game.host.manner.lasting = 180_000;
  await enterOffice();
  await game.open(ResPath.UIOfflineReward, 600);
  await tap(ResPath.UIOfflineReward, 'btnRewardMult');
  await game.run(1);
  events.emit('onhide');
  game.clock.advance(150_000);
  events.emit('onshow');
  // The return opens the page again for the new absence, while the first video is still running.
  await game.until(() => game.isOpen(ResPath.UIOfflineReward));
  game.clock.advance(30_000);
  await game.run(1);
  // The video has paid for everything, so the page finds no time left and closes by itself.
  expect(game.isOpen(ResPath.UIOfflineReward)).toBe(false);
  // 600 and 150 seconds at 1.2 gold, three times, are 2700; with the 300 from the start that makes
  // 3.0 thousand.
  expect(IdleGameCtrl.data.getIdleGold()._num).toBeCloseTo(0.3 + (3 * 1.2 * 750) / 1000, 1);
});

test('a newcomer is shown the first level, and nothing else can be tapped', async () => {
  await game.open(ResPath.UIHome);
  await game.until(() => game.isOpen(ResPath.UIGuide));
  // Three texts with two taps each lead to the step that points at the level.
  for (let texts = 0; texts < 3; texts++) {
    await tap(ResPath.UIGuide, 'textMask');
    await tap(ResPath.UIGuide, 'textMask');
  }
  // A tap beside the level has to be swallowed; only the point itself starts it.
  await tap(ResPath.UIGuide, 'mask');
  await game.run(0.5);
  expect(game.count(ResPath.LevelGame)).toBe(0);
  await tap(ResPath.UIGuide, 'UIMapLevelPoint');
  await game.run(0.5);
  expect([game.count(ResPath.LevelGame), GameData.instance.getCurLevel()]).toEqual([1, 1]);
  expect(game.isOpen(ResPath.UIGuide)).toBe(false);
});

// Each case gives a name, the top level, the mode and the levels that the map is opened with. The
// pair 1 and 2 lets the role walk into a level; an empty list starts none.
test.each([
  ['whoever walks on into a level', 1, 1001, [1, 2]],
  ['whoever has come far, and begins a theme', 44, 1012, []],
])('Mr Clever leaves alone %s', async (_, top, mode, levels) => {
  GameData.instance.setTopLevel(top);
  GameData.instance.setGameMode(mode);
  await game.open(ResPath.UIHome, ...levels);
  await game.run(3);
  // Half the length of the list is the number of levels expected: 1 for the pair, 0 for none.
  expect([game.isOpen(ResPath.UIGuide), game.count(ResPath.LevelGame)]).toEqual([false, levels.length / 2]);
});

test('a theme promises no advisers, and its map fills the screen', async () => {
  learnAll();
  // A tall, narrow window makes the screen higher than the design, so a map of few levels could
  // fall short of it.
  setWindowSize(9, 21);
  onTestFinished(() => setWindowSize(DESIGN.width, DESIGN.height));
  engine.openScene(null);
  GameData.instance.setGameMode(1018);
  // In the main series level 5 brings a reward; in a theme the same level mustn't.
  GameData.instance.setTopLevel(5);
  const { dict } = await game.open(ResPath.UIHome);
  expect([game.count(ResPath.UIItemReward), UIHomeCtrl.data.getConfigInfo(5)?.reward]).toEqual([0, []]);
  expect(dict.MapScroll.child('rows')!.height).toBeGreaterThan(screen.height);
});

test('after a win the role walks on and in; a reward is collected first', async () => {
  learnAll();
  const player = GameData.instance;
  // Does what the end of a level does: the top level is set before the events, because the map
  // reads it when it opens.
  const win = (level: number) => {
    player.setTopLevel(level);
    events.emit('next-topLevel');
    events.emit(ResPath.UIHome, level, level + 1);
  };
  win(4);
  await game.until(() => game.count(ResPath.LevelGame) === 1);
  expect(player.getCurLevel()).toBe(5);
  win(5);
  await game.until(() => game.isOpen(ResPath.UIItemReward));
  await game.run(2);
  // Two seconds would do for the walk, yet no second level starts while the reward waits.
  expect(game.count(ResPath.LevelGame)).toBe(1);
  await tap(ResPath.UIItemReward, 'lblTap');
  await game.run(4);
  // Nor does one start after the reward is collected: the new adviser comes first, and the way to
  // the office is open.
  expect([game.count('reward-effend'), game.count(ResPath.LevelGame)]).toEqual([1, 1]);
  expect([UIHomeCtrl.data.getHaveAdviser(), UIHomeCtrl.data.vo.isEnterTopLevel]).toEqual([true, true]);
  expect(game.view(ResPath.UIHome).dict.btnIdleGame.active).toBe(true);
});

test('whoever turns to the office while the role still walks is in the office only', async () => {
  learnAll();
  IdleGameCtrl.data.setAdviserLevelByID(1, 1);
  GameData.instance.setTopLevel(2);
  events.emit(ResPath.UIHome, 2, 3);
  await game.until(() => game.isOpen(ResPath.UIHome) && (game.view(ResPath.UIHome) as UIHomeView).isAction);
  // Stops in the middle of the walk, so that the tap falls before the role arrives.
  await game.run(0.8);
  await tap(ResPath.UIHome, 'btnIdleGame');
  await game.until(() => game.isOpen(ResPath.UIIdleGameCommon));
  // Long enough for the walk to have ended; had it gone on, a level would have been counted.
  await game.run(3);
  expect([game.count(ResPath.LevelGame), game.view(ResPath.UIHome).node.activeInHierarchy]).toEqual([
    0,
    false,
  ]);
});

test('the office earns as long as it stands, whatever takes the player away', async () => {
  await enterOffice();
  expect(IdleGameCtrl.data.getIdleIsOffline()).toBe(false);
  // The scene is taken away without the office being closed first; the absence has to begin all
  // the same.
  engine.openScene(null);
  expect([IdleGameCtrl.data.getIdleIsOffline(), IdleGameCtrl.data.getIsIdleGame()]).toEqual([true, false]);
  // The office is asked for and its scene goes in the same breath, so it may arrive when there is
  // nothing left to stand in.
  events.emit(ResPath.IdleGame);
  engine.openScene(null);
  await game.run(1);
  expect(IdleGameCtrl.data.getIdleIsOffline()).toBe(true);
});

test('a lesson that was broken off is over, and coffee comes all the same', () => {
  const { data, instance } = UIGuideCtrl;
  const running = () => [data.getGuideIndex(), data.getGuideStep()];
  // Each pair is an event and the group of lessons that it starts.
  for (const [event, group] of [
    ['enter-idle', 3],
    ['adviser-open', 4],
  ] as const) {
    events.emit(event);
    expect(running()).toEqual([group, 1]);
    instance.next();
    expect([...running(), IdleGameCtrl.data.getGuideIsAllEnd()]).toEqual([group, 2, false]);
    // Another page breaks in at step 2. The event comes once more after that, and mustn't start
    // the lesson again.
    events.emit(ResPath.UIOfflineReward, 0);
    events.emit(event);
    expect(running()).toEqual([0, 0]);
  }
  // Both groups are over although neither was played to its end.
  expect(IdleGameCtrl.data.getGuideIsAllEnd()).toBe(true);
});

test('a level that was won while the map was closed brings its reward when it opens again', async () => {
  learnAll();
  await game.open(ResPath.UIHome);
  events.emit(ResPath.IdleGame);
  GameData.instance.setTopLevel(5);
  // Winning alone brings no adviser; the reward is handed out when the map opens.
  expect(IdleGameCtrl.data.getHaveAdviser()).toBe(false);
  events.emit(ResPath.UIHome);
  await game.until(() => game.isOpen(ResPath.UIItemReward));
  expect(IdleGameCtrl.data.getHaveAdviser()).toBe(true);
});

test('an office whose record was lost gets back what levels have brought', async () => {
  learnAll();
  GameData.instance.setTopLevel(10);
  // The map has noted the rewards of levels 5 and 10 as given, while the office knows of no
  // adviser. Opening the map brings both back at level 1.
  Object.assign(UIHomeCtrl.data.vo, { isRewardList: { 5: true, 10: true } });
  await game.open(ResPath.UIHome);
  expect([1, 2].map((id) => IdleGameCtrl.data.getAdviserLevelByID(id))).toEqual([1, 1]);
});

test('a reward is seen before a tap collects it', async () => {
  errors.report = vi.fn();
  // Two rewards are asked for at once, yet a single closing is expected at the end.
  for (const itemID of [2, 3]) events.emit(ResPath.UIItemReward, { itemID });
  await game.until(() => game.isOpen(ResPath.UIItemReward));
  // The middle of the screen is touched as soon as the page is open, which is too early to
  // collect.
  await game.touchAt({ x: 375, y: 667 });
  await game.run(0.5);
  expect(game.isOpen(ResPath.UIItemReward)).toBe(true);
  // Both thumbs at once collect it once.
  for (const kind of ['start', 'end'] as const)
    for (const finger of [1, 2]) touch.input(kind, finger, { x: 375, y: 667 });
  await game.run(0.5);
  expect([game.isOpen(ResPath.UIItemReward), game.count('itemReward-close')]).toEqual([false, 1]);
  expect(errors.report).not.toHaveBeenCalled();
});

// Has no expectations of its own: it passes if the page opens, stands for a second and closes by
// its button without an error, and if its texts are translated.
test.each([ResPath.UIAim, ResPath.UIRankView, ResPath.UIGlobalMultTips])('%s stands', async (path) => {
  await enterOffice();
  await game.open(path, 1);
  await game.run(1);
  await tap(path, 'btnClose');
  await game.run(1);
});

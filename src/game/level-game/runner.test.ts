/*
 * Drives the level runner through whole games on a simulated host and checks which level stands,
 * what the player's record holds and what was logged. Small levels built here replace real ones in
 * nearly all tests, so that a win is one call. `begin` fills the map, makes the game and opens the
 * runner; `game` and `runner` are shared by the helpers and set anew for each test. After that,
 * tests act through events, taps or direct calls, and let game time pass before they look.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { Game } from '../../../test/game';
import { holdBack } from '../../../test/heldBack';
import { LevelTemplate } from '../../component/level-base';
import { reportWon } from '../../component/outcome';
import { UiCleaner } from '../../component/ui-cleaner';
import { Cfg, levelPath, numbered } from '../../config';
import { events, label, node, prefab, resources, touch, use } from '../../engine';
import { timers } from '../../engine/clock';
import { livingCounts } from '../../engine/life';
import { ResPath } from '../../frame';
import { Platform } from '../../platform';
import type { HostName } from '../../platform/doubles';
import { UIEffectCtrl } from '../effect/ctrl';
import { UIEffectView } from '../effect/view';
import { GameData } from '../record';
import { UIResultCtrl } from '../result/ctrl';
import { LevelGameCtrl } from './ctrl';
import type { LevelGameView } from './view';

/** Three levels with the base and a mark alone: the tests solve them by a call. The second one hides the bars. */
const series = ['-90001', '-90002', '-90003'];
/**
 * Ids whose prefab is refused. The provider reads this variable at each call, so a test may add or
 * clear ids while a game runs.
 */
let broken = new Set<string>();

// Answers only for the three ids above, by the end of the path: a path ending in
// `kvorm_qev_level-90002` gives the second level. Other paths, and broken ids, get null.
resources.provide('prefab', (path) => {
  const id = series.find((each) => path.endsWith(`kvorm_qev_level${each}`));
  if (!id || broken.has(id)) return null;
  const mark = node('imgRight', { active: false });
  const cleaner = node('uiCleaner', { with: id === series[1] ? [use(UiCleaner)] : [] });
  const level = node(`level${id}`, { with: [use(LevelTemplate, { rightNode: mark })] }, [
    label('title', '?'),
    mark,
    cleaner,
  ]);
  return () => prefab(level);
});

/**
 * Taken while the module loads, before `fillMap` first replaces the table, so that `afterEach` can
 * put the full map back.
 */
const mainSeries = Cfg.LevelMap1001.getAll();
const fillMap = (ids: readonly string[]) =>
  Cfg.LevelMap1001.initByMap(numbered(ids.map((levelID) => ({ levelID }))));

let game: Game;
let runner: LevelGameView;

/**
 * The map must be filled before the runner opens, because opening it loads a level at once.
 * `start` is spread last, so a test that names its own `screens` replaces the default list and has
 * to include `LevelGameCtrl` itself.
 */
async function begin(
  host: HostName = 'android',
  start: ConstructorParameters<typeof Game>[1] = {},
  map = series,
): Promise<void> {
  fillMap(map);
  game = new Game(host, { screens: [LevelGameCtrl], ...start });
  runner = await game.open(ResPath.LevelGame);
}

// The prefabs are released so that each test asks the provider again. A level kept from an earlier
// test would otherwise arrive although its id is in `broken`.
beforeEach(() => {
  broken = new Set();
  for (const id of series) resources.release('prefab', `kvorm_qev/prefab/level/kvorm_qev_level${id}`);
});
afterEach(() => {
  vi.restoreAllMocks();
  game.end();
  Cfg.LevelMap1001.initByMap(mainSeries);
});

const shown = () => runner.dict.levelNode.children.map((level) => level.name);
/**
 * Solves the level that stands in the runner. It needs one: with `levelNode` empty, `[0]` is
 * undefined and the call throws.
 */
const solve = () => runner.dict.levelNode.getComponentsInChildren(LevelTemplate)[0].gameRight(0);
const player = () => GameData.instance;

/**
 * Three seconds outlast the celebration, so the result has been asked for by the end. After one
 * second it has not, which the test of a restart during the celebration uses.
 */
async function win(): Promise<void> {
  solve();
  await game.run(3);
}

/** What was asked for comes, also on a slow line. */
const wait = () => game.run(0.7);

async function next(): Promise<void> {
  events.emit('game-next');
  await wait();
}

test('levels follow one another, and the top level rises with each win', async () => {
  await begin();
  expect(shown()).toEqual(['level-90001']);
  await win();
  await next();
  expect(shown()).toEqual(['level-90002']);
  expect(player().getTopLevel()).toBe(1);
  await win();
  expect(player().getTopLevel()).toBe(2);
  expect(game.count('game-result')).toBe(2);
  expect(game.count('game-init')).toBe(2);
});

// With the one inside `next`, the event comes three times for a single win, and the current level
// still rises only from 1 to 2.
test('two taps on "next" leave no level out', async () => {
  await begin();
  await win();
  events.emit('game-next');
  events.emit('game-next');
  await next();
  expect(shown()).toEqual(['level-90002']);
  expect(player().getCurLevel()).toBe(2);
});

// `asked` holds the running count of openings of the map after each win. Starting from level 3,
// wins on 3, 4 and 5 give 0, 0, 1; with a `mapID` on the fourth row, wins on 3 and 4 give 0, 1.
// The series is doubled so that a sixth level exists to move on to.
test.each([
  ['each fifth level', {}, [0, 0, 1]],
  ['a level of which its table says so', { mapID: 1, reward: [10002, 350] }, [0, 1]],
])('with the idle office, %s leads on by the map', async (_, fourth, asked) => {
  vi.stubEnv('VITE_OFFICE', '1');
  await begin('android', { record: { topLevels: { 1001: 2 } } }, [...series, ...series]);
  // Changes the row in place. That does not reach other tests, since `fillMap` builds new rows
  // each time.
  Object.assign(Cfg.LevelMap1001.get(4)!, fourth);
  player().setCurLevel(3);
  runner.initLevel();
  const maps: number[] = [];
  for (const _ of asked) {
    await wait();
    await win();
    events.emit('game-next');
    await next();
    maps.push(game.count(ResPath.UIHome));
  }
  expect([maps, player().getCurLevel()]).toEqual([asked, 3 + asked.length]);
  vi.unstubAllEnvs();
});

test.each(['btnHome', 'btnBack', 'btnRestart', null])(
  'between the answer and the result, whoever leaves by %s or closes the game keeps the win, and pays nothing',
  async (button) => {
    // The two moments lie shortly after the answer and well into the celebration. The 200 coins
    // would cover a hint at 50 or a skip at 100, so an unchanged purse shows that the help buttons
    // did nothing.
    for (const seconds of [0.1, 1]) {
      await begin('android', { record: { key2: 200 } });
      solve();
      await game.run(seconds);
      for (const help of ['btnTips', 'btnNext', 'btnVideo', 'btnSetting'])
        await game.tap(ResPath.LevelGame, help);
      expect(player().getKey()).toBe(200);
      for (const panel of [ResPath.UITipsView, ResPath.UISkipView, ResPath.UISetting])
        expect(game.count(panel)).toBe(0);
      if (button) await game.tap(ResPath.LevelGame, button);
      // Reloading before the check proves that the win is in the stored record and not just in
      // memory.
      game.reload();
      expect(player().getTopLevel()).toBe(1);
      game.end();
    }
    // The loop has ended its own games, so one more is opened for `afterEach` to end.
    await begin();
  },
);

test.each(['btnBack', 'btnRestart'])(
  'once the result comes in, %s brings nothing under it',
  async (button) => {
    await begin('android', { screens: [LevelGameCtrl, UIResultCtrl] });
    solve();
    // Steps of 0.02 seconds stop the clock just as the result opens, while it is still coming in.
    // The touch then goes to the button's place on the screen, where the result may already lie
    // above it.
    while (game.count(ResPath.UIResultView) === 0) await game.run(0.02);
    await game.touchAt(game.view(ResPath.LevelGame).dict[button].worldPosition);
    await game.run(1);
    expect([game.count(ResPath.UILevelSelectView), runner.isGame]).toEqual([0, false]);
  },
);

test('a restart during the celebration keeps the win, and no result follows', async () => {
  await begin();
  solve();
  await game.run(1);
  expect(game.count('game_success1')).toBe(1);
  expect(player().getTopLevel()).toBe(1);
  events.emit('onRestartBtn');
  // Longer than the three seconds after which a win brings its result, so a result left over from
  // the interrupted celebration would show up here.
  await game.run(4);
  expect(game.count('game-result')).toBe(0);
  expect(runner.isGame).toBe(true);
  await win();
  expect(game.count('game-result')).toBe(1);
});

test('many restarts leave one level, which begins once', async () => {
  await begin();
  for (let times = 0; times < 5; times++) events.emit('onRestartBtn');
  await wait();
  expect(shown()).toEqual(['level-90001']);
  // `game-init` counts new levels, not restarts: the one from opening the runner is all there is.
  expect(game.count('game-init')).toBe(1);
});

test.each([
  ['one finger at a time', '-211'],
  ['several fingers', '-143'],
])('with %s, none counts that was there before a restart or the next level', async (_, id) => {
  await begin('android', {}, [id, id]);
  const [ground, bar] = [{ x: 375, y: 500 }, runner.dict.btnTips.worldPosition];
  // The second round replaces a real win by its event. The map holds the same id twice, so the
  // next level takes touches in the same way.
  for (const meanwhile of [['onRestartBtn'], ['game_success1', 'game-next']] as const) {
    touch.input('start', 1, ground);
    touch.input('start', 2, bar);
    await game.run(0.1);
    for (const event of meanwhile) events.emit(event);
    await wait();
    const counts: number[] = [];
    // Listens on the new level. Finger 3 lands while 1 and 2 are still down from before, yet the
    // level must be told of one touch; finger 4 lands alone. Hence 1 and 1.
    runner.dict.levelNode.children[0].on('start', ({ touches }) => void counts.push(touches.length));
    for (const finger of [3, 4]) {
      touch.input('start', finger, ground);
      await game.run(0.1);
      // The second time all others are up.
      for (const lifted of [1, 2, finger]) touch.input('end', lifted, ground);
      await game.run(0.1);
    }
    expect(counts, `after ${meanwhile}`).toEqual([1, 1]);
  }
});

test('fifty restarts leave no more behind than five', async () => {
  await begin();
  const restart = async (times: number) => {
    for (let time = 0; time < times; time++) {
      events.emit('onRestartBtn');
      await game.run(0.1);
    }
    return [timers.count, events.listenerCount, touch.watcherCount, livingCounts().updating];
  };
  // The left side runs first, so this compares the counts after 45 restarts with those after 50.
  // Anything that leaked once per restart would differ by five.
  expect(await restart(45)).toEqual(await restart(5));
});

test('of two loads that overlap, the later one counts', async () => {
  await begin();
  // Keeps the second level's prefab back until `arrive` is called. The jump to the third level
  // then overtakes it, and the late arrival must not replace what stands.
  const arrive = holdBack(levelPath(series[1]));
  await win();
  await next();
  expect(shown()).toEqual([]);
  events.emit('jumpToLevel', '-90003');
  await wait();
  arrive();
  await wait();
  expect(shown()).toEqual(['level-90003']);
});

test('a new level that is restarted before it arrives still begins as a new one', async () => {
  await begin();
  await win();
  events.emit('game-next');
  events.emit('onRestartBtn');
  await wait();
  expect(shown()).toEqual(['level-90002']);
  expect(game.count('game-init')).toBe(2);
});

test('a level that fails to load leaves the runner usable, and a restart tries again', async () => {
  broken.add('-90002');
  await begin();
  await win();
  await next();
  expect(shown()).toEqual([]);
  broken.clear();
  // A restart loads the current level, which is already the second one, and does not fall back to
  // the first.
  events.emit('onRestartBtn');
  await wait();
  expect(shown()).toEqual(['level-90002']);
});

test('behind the last level nothing loads, and nothing is charged', async () => {
  await begin('wx', { record: { topLevels: { 1001: 2 }, power: 10 } });
  player().setCurLevel(3);
  runner.initLevel();
  await wait();
  await win();
  const power = player().getPower();
  await next();
  await next();
  expect(shown()).toEqual(['level-90003']);
  expect(player().getPower()).toBe(power);
  expect(player().getCurLevel()).toBe(3);
});

test('another map, or a shorter one, that arrives during a level costs neither the level nor its win', async () => {
  await begin('android', { record: { topLevels: { 1001: 2 } } });
  player().setCurLevel(3);
  runner.initLevel();
  await wait();
  // Reversed, the map has `-90001` in third place, but the restart must bring back `-90003`, the
  // level being played. The shorter map then has no third place at all, and the win is still
  // reported under the id `-90003`.
  fillMap([...series].reverse());
  events.emit('bms-switch');
  events.emit('onRestartBtn');
  await wait();
  expect(shown()).toEqual(['level-90003']);
  fillMap(series.slice(0, 2));
  events.emit('bms-switch');
  await win();
  expect(game.count('game-result')).toBe(1);
  expect(game.log.some(({ args }) => args[0] === 'Quest_win_-90003')).toBe(true);
});

test('what the host throws costs nobody a level', async () => {
  // With these values an interstitial is due after any number of results: the count less 0 is not
  // negative, and its remainder by 1 is 0.
  const switches = { isAuditing: 0, FullscreenADS: 0, Adnewuser_0: 0, Adperlv_0: 1 };
  fillMap(series);
  game = new Game('wx', { screens: [LevelGameCtrl], switches });
  let asked = 0;
  Platform.instance.sdk.showFullAd = () => {
    asked++;
    throw new Error('no interstitials today');
  };
  runner = await game.open(ResPath.LevelGame);
  await win();
  expect([asked, player().getTopLevel()]).toEqual([1, 1]);
});

test('a level may hide the bars, also after a restart, and gives them back', async () => {
  await begin();
  const bars = () => [runner.dict.Top.active, runner.dict.Bot.active];
  await win();
  await next();
  expect(bars()).toEqual([false, false]);
  events.emit('onRestartBtn');
  await wait();
  expect(bars()).toEqual([false, false]);
  await win();
  await next();
  expect(bars()).toEqual([true, true]);
});

describe('help', () => {
  test.each([
    ['closed early', 0],
    ['watched', 1],
  ] as const)('a hint video that was %s pays %i hints', async (course, paid) => {
    // The player has no coins, so the hint has to go by video.
    await begin();
    game.host.playVideo = () => course;
    runner.onBtnTipsClick();
    await game.run(2);
    expect(LevelGameCtrl.data.getTipNumber()).toBe(paid);
    expect(game.count(ResPath.UITipsView)).toBe(paid);
    expect(player().getKey()).toBe(0);
  });

  test('a video for a level that was solved meanwhile pays the next request', async () => {
    await begin();
    let end = () => {};
    // The promise stays open until the test calls `end`, which lets the level change while the
    // video is still running.
    game.host.playVideo = () => new Promise((played) => (end = () => played('watched')));
    runner.onBtnSkipClick();
    await game.run(0.5);
    await win();
    await next();
    end();
    await game.run(1);
    // The late video must not skip the second level, so the top level stays at 1. The hint asked
    // for next uses it up, and `seen` remains 1 because no second video is played.
    expect([player().getTopLevel(), LevelGameCtrl.data.getTipNumber()]).toEqual([1, 0]);
    runner.onBtnTipsClick();
    await wait();
    expect([player().getTopLevel(), LevelGameCtrl.data.getTipNumber(), game.host.seen]).toEqual([1, 1, 1]);
  });

  test.each([
    ['is won', reportWon],
    ['has been left', () => void events.emit(ResPath.UILevelSelectView)],
  ])('a video for a hint is kept when the level %s before its end', async (_, turn) => {
    await begin();
    let end = () => {};
    game.host.playVideo = () => new Promise((played) => (end = () => played('watched')));
    runner.onBtnTipsClick();
    await game.run(0.5);
    turn();
    end();
    await game.run(1);
    expect(LevelGameCtrl.data.getTipNumber()).toBe(0);
  });

  test('with coins, a hint costs 50 once, and a restart keeps it', async () => {
    await begin('android', { record: { key2: 80 } });
    runner.onBtnTipsClick();
    runner.onBtnTipsClick();
    events.emit('onRestartBtn');
    await wait();
    runner.onBtnTipsClick();
    // 80 less 50 leaves 30. The second click and the one after the restart find the hint already
    // paid.
    expect(player().getKey()).toBe(30);
    expect(LevelGameCtrl.data.getTipNumber()).toBe(1);
  });

  test('a hint is paid once, whoever leaves its level, solves it and plays it again', async () => {
    await begin('android', { record: { key2: 80 } });
    runner.onBtnTipsClick();
    await wait();
    const paid = () => [player().getKey(), LevelGameCtrl.data.getTipNumber()];
    const enter = async (level: number) => {
      player().setCurLevel(level);
      runner = await game.open(ResPath.LevelGame);
    };
    await enter(2);
    // Paid hints belong to their level: the second level has none, while the first still has its
    // one after a reload and after being won.
    expect(paid()).toEqual([30, 0]);
    game.reload();
    await game.run(0.1);
    await enter(1);
    expect(paid()).toEqual([30, 1]);
    await win();
    await enter(1);
    expect(paid()).toEqual([30, 1]);
  });

  test('a hint that has nothing to show on costs nothing', async () => {
    await begin('android', { record: { key2: 80 } });
    const offline = vi.spyOn(resources, 'load').mockRejectedValue(new Error('offline'));
    runner.onBtnTipsClick();
    await wait();
    offline.mockRestore();
    expect([player().getKey(), LevelGameCtrl.data.getTipNumber()]).toEqual([80, 0]);
    expect(game.count('not-loaded')).toBe(1);
  });

  test('a skip counts as a win, and only once', async () => {
    await begin();
    events.emit('game-skip');
    events.emit('game-skip');
    await wait();
    expect(game.count('game-result')).toBe(1);
    expect(player().getTopLevel()).toBe(1);
    await next();
    expect(shown()).toEqual(['level-90002']);
  });

  test('each win is celebrated on one overlay, a skip too', async () => {
    await begin('android', { screens: [LevelGameCtrl, UIEffectCtrl] });
    // The spy sits on the prototype because the view does not exist yet. Its contexts are the
    // instances it ran on, so a set of size 1 means that both openings used the same view.
    const restart = vi.spyOn(UIEffectView.prototype, 'onOpen');
    events.emit('game-skip');
    await wait();
    await next();
    await win();
    expect(restart).toHaveBeenCalledTimes(2);
    expect(new Set(restart.mock.contexts).size).toBe(1);
  });
});

test('who touches anything, a bar too, is not stuck', async () => {
  await begin();
  const runner = game.view(ResPath.LevelGame) as LevelGameView;
  // Just over the 20 idle seconds, and far below the 60 seconds of play that start the other
  // pulse.
  await game.run(21);
  expect(runner.isAnimAction).toBe(true);
  await game.tap(ResPath.LevelGame, 'topGround');
  expect(runner.isAnimAction).toBe(false);
});

describe('stamina', () => {
  test('each new level costs a point, a restart none', async () => {
    await begin('wx', { record: { power: 8 } });
    expect(player().getPower()).toBe(7);
    events.emit('onRestartBtn');
    await wait();
    await win();
    await next();
    expect(player().getPower()).toBe(6);
  });

  // The panel opens at 2 points as well as at 0, with a different type, and in both cases the
  // point for the level is not taken.
  test.each([
    [2, 1],
    [0, 0],
  ])('with %i points the panel opens as type %i, and the runner takes nothing', async (power, type) => {
    await begin('wx', { record: { power } });
    expect(game.log.find(({ name }) => name === ResPath.UIPowerNoEnough)?.args).toEqual([type]);
    expect(player().getPower()).toBe(power);
  });

  test('a native shell knows no stamina', async () => {
    await begin('android', { record: { power: 0 } });
    expect(player().getPower()).toBe(0);
    expect(game.count(ResPath.UIPowerNoEnough)).toBe(0);
  });
});

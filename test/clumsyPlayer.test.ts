import { afterEach, expect, test } from 'vitest';
import { LevelTemplate } from '../src/component/level-base';
import { Cfg, numbered } from '../src/config';
import {
  engine,
  errors,
  host,
  label,
  middleOf,
  type Node,
  node,
  prefab,
  randomOf,
  resources,
  screen,
  touch,
  use,
} from '../src/engine';
import { ResPath } from '../src/frame';
import { GameData } from '../src/game';
import '../src/launch/places';
import { Platform } from '../src/platform';
import type { HostName, VideoCourse } from '../src/platform/doubles';
import { Game } from './game';

const TAPS = 120;
/** How videos go, and the seconds until they begin. */
const courses: VideoCourse[] = [
  'watched',
  'watched',
  'watched',
  'closed early',
  'breaks off',
  'does not load',
  'does not show',
  'never begins',
];
const delays = [0, 0, 0, 2, 12];
/** Milliseconds after which a host tells how a video went: twice, or never. */
const endings = [[0], [0], [0], [0, 0], []];

/** Levels with the base and a mark alone: a call solves them. */
const series = Array.from({ length: 200 }, (_, index) => `-${91000 + index}`);
resources.provide('prefab', (path) => {
  const id = series.find((each) => path.endsWith(`kvorm_qev_level${each}`));
  if (!id) return null;
  const mark = node('imgRight', { active: false });
  const level = node(`level${id}`, { with: [use(LevelTemplate, { rightNode: mark })] }, [
    label('title', '?'),
    mark,
  ]);
  return () => prefab(level);
});

const mainSeries = Cfg.LevelMap1001.getAll();
let game: Game;
afterEach(() => {
  game.end();
  Cfg.LevelMap1001.initByMap(mainSeries);
});

/** Lets time pass as a page does: a game that stands still takes no steps. */
async function pass(seconds: number): Promise<void> {
  for (let left = seconds; left > 0; left -= 0.1) {
    if (!engine.isPaused) await game.run(0.1);
    else {
      game.clock.advance(100);
      engine.frame(game.clock.time);
      await new Promise(setImmediate);
    }
  }
}

/** All that a finger can reach now. */
function reachable(root: Node | null): Node[] {
  if (!root?.activeInHierarchy) return [];
  const { x, y } = middleOf(root);
  const isSeen = x > 0 && y > 0 && x < screen.width && y < screen.height;
  const isReachable = isSeen && touch.takerAt({ x, y }) === root;
  return [...(isReachable ? [root] : []), ...root.children.flatMap(reachable)];
}

async function tap(which: Node): Promise<void> {
  const place = middleOf(which);
  touch.input('start', 1, place);
  await pass(0.1);
  touch.input('end', 1, place);
}

/** Counts the requests for a video that were paid, without those that were kept for later. */
function countPaid(platform: Platform): () => number {
  let paid = 0;
  const { showRewardVideoAd, keepVideo } = platform;
  platform.showRewardVideoAd = () => {
    const watched = showRewardVideoAd.call(platform);
    watched.then(
      () => paid++,
      () => {},
    );
    return watched;
  };
  platform.keepVideo = () => {
    paid--;
    keepVideo.call(platform);
  };
  return () => paid;
}

const hosts: HostName[] = ['android', 'ios', 'tt', 'wx', 'qq', 'baidu', 'oppo', 'ks'];

test.each(hosts)('who taps at random on %s, with videos of all moods, loses nothing', async (name) => {
  Cfg.LevelMap1001.initByMap(numbered(series.map((levelID) => ({ levelID }))));
  const switches = { Adpannel: randomOf([0, 1, 2]), isAuditing: 0, FullscreenADS: 0, Adperlv_0: 2 };
  game = new Game(name, { switches, record: { key2: 60, power: 5 } });
  const faults: unknown[] = [];
  errors.report = (error) => void faults.push(error);
  const platform = Platform.instance;
  const paid = countPaid(platform);
  const double = game.host as Game['host'] & { leave?(): void; comeBack?(): void };
  double.delay = 300;
  double.playVideo = async () => {
    await new Promise<void>((begin) => void host.setTimeout(begin, randomOf(delays) * 1000));
    double.manner.endings = randomOf(endings);
    return randomOf(courses);
  };
  await engine.loadScene(ResPath.GameScene);
  await pass(0.5);

  const player = GameData.instance;
  let top = 0;
  for (let taps = 0; taps < TAPS; taps++) {
    const level = engine.scene?.getComponentsInChildren(LevelTemplate)[0];
    const chance = host.random();
    if (chance < 0.15 && level && !engine.isPaused) level.gameRight(0);
    else if (chance < 0.2) {
      double.leave?.();
      await pass(randomOf([0.5, 3]));
      double.comeBack?.();
    } else {
      const places = reachable(engine.scene).filter((place) => !/cheat/i.test(place.name));
      if (places.length > 0) await tap(randomOf(places));
    }
    await pass(randomOf([0.1, 0.3, 1, 3]));
    if (!player.isFirstGameMode()) continue;
    expect(player.getTopLevel()).toBeGreaterThanOrEqual(top);
    top = player.getTopLevel();
  }

  // A finger on the screen brings back a game that its host has forgotten.
  for (let taps = 0; taps < 12; taps++) {
    touch.input('start', 2, { x: 1, y: 1 });
    touch.input('end', 2, { x: 1, y: 1 });
    await pass(4);
  }
  expect([engine.isPaused, platform.isVideoOn, faults]).toEqual([false, false, []]);

  // Videos that were kept pay the next requests; then each one that was seen has paid once.
  double.playVideo = () => 'closed early';
  for (let before = -1; paid() > before; ) {
    before = paid();
    platform.showRewardVideoAd();
    await pass(3);
  }
  expect(paid()).toBe(double.seen);
});

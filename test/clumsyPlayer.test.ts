import { afterEach, expect, test } from 'vitest';
import { Beginning } from '../src/component/level';
import { LevelTemplate } from '../src/component/level-base';
import { Cfg, numbered } from '../src/config';
import {
  engine,
  errors,
  host,
  label,
  middleOf,
  node,
  prefab,
  randomOf,
  resources,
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
/** Milliseconds of a video. Meanwhile no finger reaches the game. */
const LASTING = 8000;

/** Levels with the base and a mark alone: a call solves them. */
const series = Array.from({ length: 200 }, (_, index) => `-${91000 + index}`);
resources.provide('prefab', (path) => {
  const id = series.find((each) => path.endsWith(`kvorm_qev_level${each}`));
  if (!id) return null;
  const mark = node('imgRight', { active: false });
  const level = node(`level${id}`, { with: [use(LevelTemplate, { rightNode: mark }), use(Beginning)] }, [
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
  const double = game.host;
  double.delay = 300;
  double.manner.lasting = LASTING;
  double.playVideo = async () => {
    await new Promise<void>((begin) => void host.setTimeout(begin, randomOf(delays) * 1000));
    double.manner.endings = randomOf(endings);
    return randomOf(courses);
  };
  await engine.loadScene(ResPath.GameScene);
  await game.pass(0.5);

  const player = GameData.instance;
  let top = 0;
  for (let taps = 0; taps < TAPS; taps++) {
    const level = engine.scene?.getComponentsInChildren(LevelTemplate)[0];
    const chance = host.random();
    if (double.isOnScreen) await game.pass(1);
    else if (chance < 0.15 && level && !engine.isPaused) level.gameRight(0);
    else if (chance < 0.2) {
      game.setShown(false);
      await game.pass(randomOf([0.5, 3]));
      game.setShown(true);
    } else {
      const places = game.reachable().filter((place) => !/cheat/i.test(place.name));
      if (places.length > 0) await game.touchAt(middleOf(randomOf(places)));
    }
    await game.pass(randomOf([0.1, 0.3, 1, 3]));
    if (!player.isFirstGameMode()) continue;
    expect(player.getTopLevel()).toBeGreaterThanOrEqual(top);
    top = player.getTopLevel();
  }

  // A finger on the screen brings back a game that its host has forgotten.
  for (let taps = 0; taps < 12; taps++) {
    touch.input('start', 2, { x: 1, y: 1 });
    touch.input('end', 2, { x: 1, y: 1 });
    await game.pass(4);
  }
  expect([engine.isPaused, platform.isVideoOn, faults]).toEqual([false, false, []]);

  // Videos that were kept pay the next requests; then each one that was seen has paid once.
  double.playVideo = () => 'closed early';
  for (let before = -1; paid() > before; ) {
    before = paid();
    platform.showRewardVideoAd();
    await game.pass(3);
  }
  expect(paid()).toBe(double.seen);
});

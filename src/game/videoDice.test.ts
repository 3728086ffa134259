import { expect, test, vi } from 'vitest';
import { dice, SEED } from '../../test/dice';
import { courses, drawManner } from '../../test/manners';
import { engine, memoryStorage, randomOf, replaceHost, touch } from '../engine';
import { Platform } from '../platform';
import type { HostName } from '../platform/doubles';
import { openStage } from '../platform/doubles/testStage';
import { VIDEO_COINS } from './prices';
import { GameData } from './record';
import { givePower } from './stamina';
import { afterVideo } from './video';

/** `VIDEOS=5000 npm test -- videoDice` plays so many rounds on each host, `SEED=77` begins with another one. */
const VIDEOS = Number(process.env.VIDEOS ?? 40);

const hosts: HostName[] = ['tt', 'wx', 'qq', 'baidu', 'oppo', 'vivo', 'ks', 'android', 'ios', 'page'];

/** What a host says when the player leaves the game and comes back: whether it is shown. */
const visits = [[false, true], [false, true], [false], [true, false]];

/** Seconds of a round, and those between two interstitials. */
const ROUND = 500;
const COOL_DOWN = 180;

/** By how much the player's clock is put back or forward at most, in milliseconds. */
const WEEK = 7 * 24 * 3_600_000;

const POWER = 5;
const countRewards = () =>
  GameData.instance.getKey() / VIDEO_COINS + (GameData.instance.getPower() - 10) / POWER;
const reward = () =>
  Platform.instance.getHasPowerSystem() ? givePower(POWER) : GameData.instance.addKey(VIDEO_COINS);

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

/** Somebody taps on the button for a video, on and on, leaves the game now and then, or closes it. */
async function play(name: HostName, seed: number) {
  const random = dice(seed);
  const restoreHost = replaceHost({ random });
  const manner = drawManner(random);
  const usesCallbacks = random() < 0.5;
  /** It tells of some beginnings and ends, and forgets others. */
  const forgets = manner.isBeginningTold && random() < 0.3;
  const videos = Array.from({ length: 8 }, () => randomOf(courses));
  const every = randomOf([0.3, 0.7, 2, 5]);
  const leaves = random() < 0.3;
  const visit = randomOf(visits);
  const closes = random() < 0.2;
  const setsClock = random() < 0.3;
  // A shell has the same words for both: they can be understood if they come in order.
  const hasInterstitials = manner.isBeginningTold && manner.endings[0] === 0 && !forgets;

  const open = () => {
    const opened = openStage(name);
    Object.assign(opened.double.manner, manner);
    opened.double.usesCallbacks = usesCallbacks;
    opened.double.playVideo = () => videos.shift() ?? 'does not load';
    new GameData().init();
    return opened;
  };
  memoryStorage.clear();
  let stage = open();
  let seen = 0;
  let interstitial = 0;
  const close = () => {
    seen += stage.double.seen;
    stage.clear();
    vi.clearAllTimers();
  };
  const touchGame = () => {
    touch.input('start', 1, { x: 1, y: 1 });
    touch.input('end', 1, { x: 1, y: 1 });
  };

  for (let time = 0; time < ROUND; time += every) {
    if (!stage.double.isOnScreen) {
      touchGame();
      if (hasInterstitials && time >= interstitial && random() < 0.3) {
        Platform.instance.showFullAd();
        interstitial = time + COOL_DOWN;
      }
      if (forgets) {
        stage.double.manner.isBeginningTold = random() < 0.5;
        stage.double.manner.endings = random() < 0.8 ? manner.endings : [];
      }
      afterVideo(reward);
    }
    await pass(every);
    if (leaves && random() < every / 8) {
      for (const isShown of visit) {
        stage.setShown(isShown);
        await pass(2);
      }
    }
    if (setsClock && random() < every / 20) vi.setSystemTime(Date.now() + (random() * 2 - 1) * WEEK);
    if (closes && random() < every / 40) {
      close();
      stage = open();
    }
  }
  await pass(40);
  touchGame();
  await pass(15);
  const isStuck = engine.isPaused || Platform.instance.isVideoOn;
  // What was kept for the next time pays now.
  stage.double.playVideo = () => 'does not load';
  for (let times = 0; times < 3; times++) {
    afterVideo(reward);
    await pass(15);
  }
  close();
  restoreHost();
  return { seed, seen, paid: countRewards(), isStuck, manner, visit: leaves && visit, setsClock };
}

test.each(hosts)(
  '%s: a video that was watched to its end pays once, and nothing else pays',
  async (name) => {
    vi.useFakeTimers();
    const wrong: unknown[] = [];
    for (let seed = SEED; seed < SEED + VIDEOS; seed++) {
      const result = await play(name, seed);
      if (result.paid !== result.seen || result.isStuck) wrong.push(result);
    }
    vi.useRealTimers();
    expect(wrong).toEqual([]);
  },
  3_600_000,
);

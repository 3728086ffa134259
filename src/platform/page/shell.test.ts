/*
 * Checks the game in a browser page, from the platform's answers down to the countdown of a video.
 * Each test gets fake timers, a bare host with the page shell opened on top, and no platform yet,
 * so the first read of `Platform.instance` builds one on that host.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { engine, host, replaceHost } from '../../engine';
import { Platform } from '../platform';
import { Countdown } from './countdown';
import { pageShell } from './shell';

let restores: (() => void)[];
let showPage: (isShown: boolean) => void;
const vibrate = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  restores = [
    replaceHost({
      platform: 'browser',
      globals: {},
      log: () => {},
      vibrate,
      // The page shell registers here while it opens, so `showPage` plays the browser's part and
      // reaches the game through the shell.
      onVisibility: (hear) => {
        showPage = hear;
      },
    }),
  ];
  // Put in front, so that the shell is taken off before the host beneath it.
  restores.unshift(pageShell.open());
  Platform._instance = null;
});

afterEach(() => {
  for (const restore of restores) restore();
  vi.useRealTimers();
  vi.restoreAllMocks();
  Platform._instance = null;
});

test('a browser plays like the Android shell: settings, coins and no stamina', () => {
  const { instance } = Platform;
  expect(instance.getIsAnzhuo()).toBe(true);
  expect([instance.getHasSetPanel(), instance.getHasPowerSystem()]).toEqual([true, false]);
  instance.vibrate();
  expect(vibrate).toHaveBeenCalledOnce();
});

test.each([
  ['watched to its end', (onWatched: () => void) => onWatched(), 'reward'],
  ['closed early', () => {}, 'none'],
  ['broken', () => Promise.reject(new Error('no network')), 'none'],
])('the game rests behind a video; one that is %s brings: %s', async (_, end, result) => {
  let isResting = false;
  vi.spyOn(pageShell, 'playVideo').mockImplementation(async (onWatched, begin = () => {}) => {
    begin();
    // `begin` tells of the change synchronously, so the pause can be read right after it.
    isResting = engine.isPaused;
    await new Promise<void>((done) => host.setTimeout(done, 60_000));
    await end(onWatched);
  });
  const reward = Platform.instance.showRewardVideoAd().then(
    () => 'reward',
    () => 'none',
  );
  // One second more than the video's 60, as the shell starts it from a timer of its own.
  await vi.advanceTimersByTimeAsync(61_000);
  expect(isResting).toBe(true);
  expect(await reward).toBe(result);
  expect(engine.isPaused).toBe(false);
});

test('the game rests while the page is hidden', () => {
  void Platform.instance;
  showPage(false);
  expect(engine.isPaused).toBe(true);
  showPage(true);
  expect(engine.isPaused).toBe(false);
});

test('seconds count only while the page is seen', () => {
  const ticks: number[] = [];
  let isSeen = true;
  new Countdown(
    3,
    () => isSeen,
    (left) => ticks.push(left),
  );
  vi.advanceTimersByTime(1000);
  isSeen = false;
  vi.advanceTimersByTime(5000);
  isSeen = true;
  // Two of these five seconds bring 1 and 0; at 0 the countdown sets no further timer.
  vi.advanceTimersByTime(5000);
  expect(ticks).toEqual([2, 1, 0]);
});

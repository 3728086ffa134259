/*
 * Checks that a rewarded video pays once when it was watched to its end, and that the game isn't
 * left paused. The tests open a simulated host on a fake clock, ask through afterVideo, and then
 * let time pass or send the host's words by hand; the rewards are counted from the player's
 * record. The stage is shared and cleared after each test. Opening a new stage without emptying
 * the storage stands for a restart of the page.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { engine, memoryStorage, touch } from '../engine';
import { LocalStore } from '../frame/localStore';
import { Platform } from '../platform';
import type { HostName, Manner, VideoCourse } from '../platform/doubles';
import { openStage, type TestStage } from '../platform/doubles/testStage';
import { VIDEO_COINS } from './prices';
import { GameData } from './record';
import { givePower } from './stamina';
import { afterVideo } from './video';
import words from './words';

/** What a host may do with its videos, in milliseconds. */
const moods: Record<string, Partial<Manner>> = {
  'answers well': {},
  'plays short ones': { lasting: 4000 },
  'loads late': { loading: 8900, showing: 1400 },
  'loads when nobody waits any more': { loading: 11_000 },
  'shows late': { showing: 12_000 },
  'never says that a video has begun': { isBeginningTold: false },
  'never says so of long ones': { isBeginningTold: false, lasting: 30_000 },
  'tells of each end twice': { endings: [0, 0] },
  'tells of it again when the next one is awaited': { endings: [0, 700, 2500], loading: 3000 },
  'tells of it again while the next one is on': { endings: [0, 4000] },
  'tells of the end late': { endings: [9000] },
  'shows late, tells of the end behind the next one, and of an error before': {
    showing: 10_800,
    lasting: 15_000,
    endings: [2800],
    error: -3300,
  },
  'reports an error after the end': { error: 700 },
  'reports it when the next one is on': { error: 3000 },
};

/**
 * A host may bring a function that changes its double. Android is listed twice, the second time
 * with usesCallbacks switched on.
 */
const hosts: [HostName, prepare?: (double: any) => void][] = [
  ['tt'],
  ['wx'],
  ['qq'],
  ['baidu'],
  ['oppo'],
  ['vivo'],
  ['ks'],
  ['android'],
  [
    'android',
    (double) => {
      double.usesCallbacks = true;
    },
  ],
  ['ios'],
  ['page'],
  ['none'],
];

/** What the player does with the videos; then there are no more. */
const courses: VideoCourse[] = [
  'watched',
  'closed early',
  'watched',
  'watched',
  'does not show',
  'closed early',
  'watched',
  'breaks off',
];

const POWER = 5;

/** The rewards in the player's record: energy where the host has it, coins elsewhere. */
function countRewards(): number {
  const player = GameData.instance;
  // The 10 is what a new record holds, so 20 energy counts as (20 - 10) / 5 = 2 rewards. Each host
  // uses one of the two currencies, and the other term stays 0.
  return player.getKey() / VIDEO_COINS + (player.getPower() - 10) / POWER;
}

function reward(): void {
  if (Platform.instance.getHasPowerSystem()) givePower(POWER);
  else GameData.instance.addKey(VIDEO_COINS);
}

let stage: TestStage;

/**
 * Empties the storage before the record is made, so nothing is owed from an earlier test. Tests of
 * a restart must therefore call openStage themselves. A video lasts six seconds unless the manner
 * says otherwise.
 */
function open(name: HostName, manner: Partial<Manner> = {}, prepare?: (double: any) => void): void {
  memoryStorage.clear();
  stage = openStage(name, prepare);
  Object.assign(stage.double.manner, { lasting: 6000, ...manner });
  new GameData().init();
}

// The fake clock must run before a stage is opened, as its timers have to belong to it.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  stage.clear();
  vi.useRealTimers();
});

/** Who sees the game taps on the button for a video, on and on. */
async function tapFor(seconds: number, every = 0.7): Promise<void> {
  // Five seconds at the usual pace are eight taps, at 0 to 4.9, and take 5.6 seconds in all.
  for (let time = 0; time < seconds; time += every) {
    // While the video covers the game, the player can't reach the button.
    if (!stage.double.isOnScreen) {
      touch.input('start', 1, { x: 1, y: 1 });
      touch.input('end', 1, { x: 1, y: 1 });
      afterVideo(reward);
    }
    await vi.advanceTimersByTimeAsync(every * 1000);
  }
}

/** Either the host hands out one advertisement for all videos, or the player leaves the game now and then. */
const cases = Object.entries(moods).flatMap(([mood, manner]) =>
  hosts.flatMap(([name, prepare]) =>
    [false, true].map((leaves) => [name, mood, leaves, { ...manner, isAdReused: !leaves }, prepare] as const),
  ),
);

test.each(cases)(
  '%s %s: each video that was watched pays once, and no other (the player leaves now and then: %s)',
  async (name, mood, leaves, manner, prepare) => {
    open(name, manner, prepare);
    const { double, setShown } = stage;
    // A copy, because the list is used up and all cases share the original.
    const left = [...courses];
    // When the courses are spent nothing loads any more, so the last rounds only let things
    // settle.
    double.playVideo = () => left.shift() ?? 'does not load';
    for (let round = 0; round < 40; round++) {
      await tapFor(5);
      if (!leaves) continue;
      setShown(false);
      await vi.advanceTimersByTimeAsync(2000);
      setShown(true);
    }
    // Late ends and errors still arrive in this time; the touch after it shows that the player is
    // back in the game.
    await vi.advanceTimersByTimeAsync(40_000);
    touch.input('start', 1, { x: 1, y: 1 });
    await vi.advanceTimersByTimeAsync(5000);
    // The double's own count is the measure: a video that was forgotten and one that was paid
    // twice both make the numbers differ.
    expect([countRewards(), Platform.instance.isVideoOn, engine.isPaused]).toEqual([
      double.seen,
      false,
      false,
    ]);
    const isShown = name !== 'vivo' && name !== 'none' && mood !== 'loads when nobody waits any more';
    // Without this a host that never shows a video would pass with 0 rewards for 0 videos.
    if (isShown) expect(double.seen).toBeGreaterThan(1);
  },
);

test.each<HostName>(['ks', 'android'])(
  'who has watched a video on %s that came too late hears that the next one is free, also after a restart',
  async (name) => {
    open(name, { showing: 12_000 });
    afterVideo(reward);
    await vi.advanceTimersByTimeAsync(11_000);
    // The request has been given up by now, so the game runs on; the video comes a second later
    // and pauses it.
    expect(engine.isPaused).toBe(false);
    await vi.advanceTimersByTimeAsync(2000);
    expect(engine.isPaused).toBe(true);
    await vi.advanceTimersByTimeAsync(10_000);
    expect([countRewards(), engine.isPaused, stage.toasts.at(-1)]).toEqual([
      0,
      false,
      '视频没白看，下次免费！',
    ]);
    stage.clear();
    // The storage is kept, and with it the free video. The next request is paid without any time
    // passing, and the new double has shown nothing.
    stage = openStage(name);
    afterVideo(reward);
    await vi.advanceTimersByTimeAsync(0);
    expect([countRewards(), stage.double.seen]).toEqual([1, 0]);
  },
);

test.each([
  ['android', 'adCompleted'],
  ['ios', 'unityAds1'],
] as const)('a video on %s that ends when the page has started anew pays, too', async (name, end) => {
  open(name);
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(2000);
  expect(engine.isPaused).toBe(true);
  const startAnew = () => {
    stage.clear();
    // A page that starts anew loses its timers, so the old ones must not go on here.
    vi.clearAllTimers();
    stage = openStage(name);
    // The new host shows nothing, so a reward can come only from the words sent by hand.
    stage.double.playVideo = () => 'never begins';
  };
  startAnew();
  // The same end is told twice but must be kept as one video.
  for (const word of [end, end]) {
    stage.globals.iOSSendMsg(word);
    await vi.advanceTimersByTimeAsync(500);
  }
  const askTwice = async () => {
    // The first request takes what is owed; the second would reveal a video that was counted
    // double.
    for (let taps = 0; taps < 2; taps++) afterVideo(reward);
    await vi.advanceTimersByTimeAsync(100);
  };
  await askTwice();
  expect(countRewards()).toBe(1);
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(20_000);
  startAnew();
  stage.globals.iOSSendMsg(end);
  await vi.advanceTimersByTimeAsync(500);
  await askTwice();
  expect(countRewards(), 'told again after another start').toBe(1);
});

test('a video that begins after a restart pays for the next one', async () => {
  open('android');
  stage.double.playVideo = () => 'never begins';
  // The word for a beginning arrives although this page has asked for nothing.
  stage.globals.iOSSendMsg('rewardVideoSuccess');
  await vi.advanceTimersByTimeAsync(10_000);
  // The game is paused, yet no request counts as running. After the end, the video is kept for the
  // next request, which it pays at once.
  expect(isAtRest()).toEqual([true, false]);
  stage.globals.iOSSendMsg('adCompleted');
  expect(isAtRest()).toEqual([false, false]);
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(0);
  expect(countRewards()).toBe(1);
});

test('a request that replaces another one on Android is still paid after a restart', async () => {
  open('android');
  stage.double.playVideo = () => 'never begins';
  // Asks the platform directly, since watchVideo would refuse the second request while the first
  // is on.
  for (let requests = 0; requests < 2; requests++) Platform.instance.showRewardVideoAd();
  stage.clear();
  stage = openStage('android');
  stage.globals.iOSSendMsg('adCompleted');
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(0);
  expect(countRewards()).toBe(1);
});

test.each([
  ['android', 'adCompleted'],
  ['ios', 'unityAds1'],
] as const)('on %s "%s" pays nothing when it belongs to no video', async (name, end) => {
  open(name, { isBeginningTold: false });
  // Android also gets a video that is closed early, so that the stray words follow an unpaid one
  // there.
  const left: VideoCourse[] = name === 'android' ? ['watched', 'closed early'] : ['watched'];
  stage.double.playVideo = () => left.shift() ?? 'never begins';
  while (left.length > 0) {
    afterVideo(reward);
    await vi.advanceTimersByTimeAsync(10_000);
  }
  // An interstitial that isn't told to have begun ends in the same word.
  Platform.instance.showFullAd();
  // None of these ends may be kept as a video.
  for (let times = 0; times < 3; times++) {
    stage.globals.iOSSendMsg(end);
    await vi.advanceTimersByTimeAsync(10_000);
  }
  // This request would be paid at once if one of the stray ends had been kept; the count must stay
  // at the single video that was seen.
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(1000);
  expect([countRewards(), stage.double.seen]).toEqual([1, 1]);
});

const touchGame = () => touch.input('start', 1, { x: 1, y: 1 });
/**
 * Gives whether the game is paused and whether a video is on, in this order: at rest both are
 * false.
 */
const isAtRest = () => [engine.isPaused, Platform.instance.isVideoOn];

const tellingHosts: HostName[] = ['tt', 'wx', 'qq', 'baidu', 'ks', 'android', 'ios'];

test.each(tellingHosts)(
  'on %s a request ends although the host never says that the game is shown again',
  async (name) => {
    open(name);
    stage.double.playVideo = () => 'never begins';
    // Leaves half a minute and more to a video that the host may be showing: after 60.5 seconds
    // the request must still stand.
    const leave = async () => {
      afterVideo(reward);
      await vi.advanceTimersByTimeAsync(500);
      stage.setShown(false);
      await vi.advanceTimersByTimeAsync(60_000);
      expect(Platform.instance.isVideoOn, 'the host may be showing it').toBe(true);
    };
    await leave();
    // Without any sign from the player the request ends by itself, at most 121.5 seconds after it
    // was made.
    await vi.advanceTimersByTimeAsync(61_000);
    expect(Platform.instance.isVideoOn).toBe(false);
    await leave();
    // A touch proves that the game is visible again, so now 14 seconds are enough.
    touchGame();
    await vi.advanceTimersByTimeAsync(14_000);
    expect(isAtRest()).toEqual([false, false]);
  },
);

test.each(tellingHosts.flatMap((name) => [true, false].map((isTold) => [name, isTold] as const)))(
  'who closes a video on %s and comes back to the game can ask for the next at once (its beginning is told: %s)',
  async (name, isBeginningTold) => {
    open(name, { isBeginningTold });
    stage.double.playVideo = () => 'closed early';
    afterVideo(reward);
    await vi.advanceTimersByTimeAsync(1000);
    stage.setShown(false);
    await vi.advanceTimersByTimeAsync(5050);
    stage.setShown(true);
    // Half a second after the return the request must be over, even where the host never told of
    // the beginning.
    await vi.advanceTimersByTimeAsync(500);
    expect(isAtRest()).toEqual([false, false]);
  },
);

test('a finger that is quicker than a video, or than the word about its end, takes nothing from it', async () => {
  open('wx', { lasting: 8000, endings: [2000] });
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(1000);
  touchGame();
  await vi.advanceTimersByTimeAsync(6000);
  expect(isAtRest()).toEqual([true, true]);
  await vi.advanceTimersByTimeAsync(1500);
  // The video lasts 8 seconds and its end is told 2 seconds later, so this touch at 8.5 seconds
  // comes before the word. It must not cancel the reward.
  touchGame();
  await vi.advanceTimersByTimeAsync(2000);
  expect([countRewards(), stage.toasts, ...isAtRest()]).toEqual([1, [], false, false]);
});

test.each<HostName>(['tt', 'wx', 'qq', 'baidu', 'ks'])(
  'a video on %s that is told to have ended long ago pays once, also behind a refused one',
  async (name) => {
    open(name, { endings: [0, 6000], isAdReused: true });
    const courses: VideoCourse[] = ['does not show', 'watched'];
    stage.double.playVideo = () => courses.shift() ?? 'never begins';
    // The requests are 15 seconds apart: one is refused, one is watched and one never begins. The
    // repeated end, 6 seconds after the first, must not pay for either of the others.
    for (let requests = 0; requests < 3; requests++) {
      afterVideo(reward);
      await vi.advanceTimersByTimeAsync(15_000);
    }
    expect([countRewards(), stage.double.seen]).toEqual([1, 1]);
  },
);

test('a video that is told to have ended again when the next one is on leaves the game at rest', async () => {
  open('wx', { endings: [0, 3000], isAdReused: true });
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(6500);
  expect([countRewards(), ...isAtRest()]).toEqual([1, false, false]);
  afterVideo(reward);
  // The first video's end is told again about 9 seconds after the start, while the second one is
  // on. At 10.5 seconds that one must still be running and unpaid; it pays by 13.5.
  await vi.advanceTimersByTimeAsync(4000);
  expect([countRewards(), ...isAtRest()]).toEqual([1, true, true]);
  await vi.advanceTimersByTimeAsync(3000);
  expect([countRewards(), ...isAtRest()]).toEqual([2, false, false]);
});

test.each([1000, 4000])(
  'a video whose end was never told takes nothing from the next one, which begins after %i ms',
  async (loading) => {
    open('android');
    stage.double.playVideo = () => 'never begins';
    // The count is checked after each round, so a reward that is lost or carried over shows at
    // once.
    for (let videos = 1; videos <= 2; videos++) {
      touchGame();
      afterVideo(reward);
      await vi.advanceTimersByTimeAsync(loading);
      stage.globals.iOSSendMsg('rewardVideoSuccess');
      await vi.advanceTimersByTimeAsync(10_000);
      expect(isAtRest()).toEqual([true, true]);
      stage.globals.unionSdkCallback.onRewardVideoComplete();
      await vi.advanceTimersByTimeAsync(200);
      expect(countRewards()).toBe(videos);
    }
  },
);

test('a count of kept videos that is none pays for nothing', async () => {
  open('android');
  stage.double.playVideo = () => 'never begins';
  // Text stands where a number is expected. As the host shows nothing, only a misread count could
  // pay.
  LocalStore.setItem('videos', 'many');
  afterVideo(reward);
  await vi.advanceTimersByTimeAsync(1000);
  expect(countRewards()).toBe(0);
});

test('a video that pays on another page meanwhile is never owed', async () => {
  open('android');
  afterVideo(reward);
  stage.globals.iOSSendMsg('adCompleted');
  // The end is noted in the storage at once, before the reward is given, so a restart in between
  // would not lose it.
  expect(LocalStore.getItem('videos')).toBe('1');
  // Stands for another page that has used up the video. The payment here must leave the count at
  // 0, neither below it nor back at 1.
  LocalStore.setItem('videos', '0');
  await vi.advanceTimersByTimeAsync(500);
  expect([countRewards(), LocalStore.getItem('videos')]).toEqual([1, '0']);
});

test('who asks for a video while one is on its way is told so, and it pays once', async () => {
  open('android', { loading: 3000 });
  for (let taps = 0; taps < 2; taps++) afterVideo(reward);
  expect(stage.toasts).toEqual([words.videoComes.zh]);
  // Loading takes 3 seconds and the video 6, so it has ended within these 12.
  await vi.advanceTimersByTimeAsync(12_000);
  expect(countRewards()).toBe(1);
});

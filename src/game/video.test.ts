import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { engine, touch } from '../engine';
import type { HostName, VideoCourse } from '../platform/doubles';
import { openStage, type TestStage } from '../platform/doubles/testStage';
import { afterVideo } from './video';

let stage: TestStage;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  stage.clear();
  vi.useRealTimers();
});

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
const late = (course: VideoCourse) => async (): Promise<VideoCourse> => {
  await new Promise((begin) => setTimeout(begin, 12_000));
  return course;
};

const hosts: HostName[] = ['tt', 'wx', 'qq', 'baidu', 'oppo', 'ks', 'android', 'ios'];
const moods: [mood: string, playVideo: () => VideoCourse | Promise<VideoCourse>][] = [
  ['watched', () => 'watched'],
  ['told twice', () => 'told twice'],
  ['closed early', () => 'closed early'],
  ['breaks off', () => 'breaks off'],
  ['does not load', () => 'does not load'],
  ['does not show', () => 'does not show'],
  ['never begins', () => 'never begins'],
  ['never ends', () => 'never ends'],
  ['watched late', late('watched')],
  ['closed early, late', late('closed early')],
];
const cases = moods.flatMap(([mood, playVideo]) => hosts.map((name) => [mood, name, playVideo] as const));

test.each(cases)(
  'a video that is %s on %s pays what was seen, and the next one works',
  async (_, name, playVideo) => {
    stage = openStage(name);
    const { double, platform } = stage;
    let paid = 0;
    const ask = () => afterVideo(() => paid++);
    double.delay = 500;
    double.playVideo = playVideo;

    // The player taps on and on, goes away and comes back.
    for (let taps = 0; taps < 4; taps++) {
      ask();
      await pass(0.1);
    }
    const asked = double.calls.filter((call: { name: string }) =>
      /^(createRewarded|showVideo|showAds)/.test(call.name),
    );
    expect(asked).toHaveLength(1);
    await pass(30);
    double.leave?.();
    await pass(5);
    double.comeBack?.();
    touch.input('start', 1, { x: 1, y: 1 });
    await pass(5);
    expect([platform.isVideoOn, engine.isPaused]).toEqual([false, false]);
    expect(paid).toBeLessThanOrEqual(double.seen);

    double.playVideo = () => 'watched';
    ask();
    await pass(5);
    expect([paid, platform.isVideoOn, engine.isPaused]).toEqual([double.seen, false, false]);
    expect(paid).toBeGreaterThan(0);
  },
);

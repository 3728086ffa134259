/*
 * Plays three levels through game events and checks the bucket that `GameTime` reports for each.
 */
import { afterEach, expect, test } from 'vitest';
import { engine, events, replaceHost } from '../engine';
import { GameTime } from './index';

const restore = replaceHost({ log: () => {} });
afterEach(() => {
  engine.clear();
  restore();
});

test('the time of a first win is reported in tens of seconds', () => {
  const reports: unknown[][] = [];
  events.on('gamelog', (...args) => void reports.push(args));
  engine.openScene(null).child('Canvas')!.addComponent(GameTime);
  // 9.9 seconds stay in bucket 1, 10 seconds give 1 + 1 = 2, and 300 would give 31 but stop at 13.
  for (const seconds of [9.9, 10, 300]) {
    events.emit('game-init', 7);
    for (let step = Math.round(seconds * 60); step > 0; step--) engine.step();
    events.emit('game-nextLevel', 7, 7);
  }
  expect(reports).toEqual([1, 2, 13].map((bucket) => ['Level_time_007', bucket]));
});

/*
 * Checks the number and time helpers against fixed results, replacing the host's random source or
 * clock where a result hangs on it. Each replacement leaves its undo function in `restore`, which
 * runs after every test.
 */
import { afterEach, expect, test } from 'vitest';
import { replaceHost } from '../engine';
import { GameUtils, TimeUtils } from './index';

let restore = () => {};
afterEach(() => restore());

// The calls in the first column run while the table is built, before any test has replaced the
// host.
test.each([
  [GameUtils.randomNum(0, 2, 0.5), 1],
  [GameUtils.padding(7, 3), '007'],
  [GameUtils.padding(1234, 3), 1234],
  [GameUtils.getNumFromat(2.5, 3), '003'],
  [GameUtils.getNumFromat(-1, 3), '0-1'],
  [GameUtils.getNumFromat(-703, 3), '-703'],
  [GameUtils.range(5, 10, 0), 5],
  [GameUtils.range(-1, 10, 0), 0],
])('%s is %s', (result, expected) => {
  expect(result).toBe(expected);
});

test('results come by their weights, and none when all weigh nothing', () => {
  // Half of the total weight 7 is 3.5, which lies past the 3 of the first entry.
  restore = replaceHost({ random: () => 0.5 });
  expect(
    GameUtils.randomByWeight2([
      [1, 3],
      [2, 0],
      [3, 4],
    ]),
  ).toBe(3);
  expect(GameUtils.randomByWeight2([[0, 0]])).toBeUndefined();
});

// Hours don't wrap into days at 24, and 30 of 60 seconds count as 50 hundredths.
test.each([
  [65, 2, false, '01:05'],
  [3600, 3, false, '01:00:00'],
  [86400, 3, false, '24:00:00'],
  [30, 3, true, '00:00:50'],
])('%i seconds in form %i read as a clock', (seconds, form, hundredths, text) => {
  expect(TimeUtils.instance.secondFormat1(seconds, form, hundredths)).toBe(text);
});

test('the server sets the time, and midnight begins a day', () => {
  const noon = new Date(2024, 1, 29, 12).getTime();
  restore = replaceHost({ now: () => noon, log: () => {} });
  const time = TimeUtils.instance;
  // The server is 30 seconds ahead, so its clock reads 12:00:30 and 12:01 is 30 seconds away.
  time.updateServerTimeDt(noon / 1000 + 30);
  expect(time.getServerTime()).toBe(noon / 1000 + 30);
  const midnight = time.getTimeStampByYMDHM([2024, 2, 29, 0, 0]);
  expect([time.getIsSecondDay(midnight - 1), time.getIsSecondDay(midnight)]).toEqual([true, false]);
  expect(time.timestamp2date(midnight)).toEqual([2024, 2, 29, 0, 0, 0]);
  expect(time.getTimeFormatByTimeNumArr1([2024, 3, 2, 12, 1])).toBe('2天');
  expect(time.getTimeFormatByTimeNumArr1([2024, 2, 29, 12, 1])).toBe('00:00:30');
});

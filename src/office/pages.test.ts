/*
 * Plays the office in two pages that share one storage, and checks that gold, levels and coffee
 * are neither lost nor paid twice. Each page is a separate load of the modules with its own clock,
 * and the tests move those clocks by hand. Two tests play a fixed course; the last one draws
 * random courses from seeds and compares the gold with the time that has passed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dice, SEED } from '../../test/dice';
import type { OfficePlayer } from '../../test/officePlayer';
import { SmallShelf } from '../../test/smallShelf';
import { textStorage } from '../engine';
import type { ReadonlyBigNum } from '../frame';

/**
 * How many random games are played, with the seeds from SEED upwards; the environment can ask for
 * more.
 */
const GAMES = Number(process.env.GAMES ?? 3);
const MINUTE = 60_000;

const shelf = new SmallShelf();

/** A page of its own: it shares nothing with the others but what is stored. */
async function page(): Promise<OfficePlayer> {
  // Without the reset the second import would give the same modules again, and both pages would
  // share their singletons.
  vi.resetModules();
  const module = await import('../../test/officePlayer');
  return new module.OfficePlayer(textStorage(() => shelf));
}

let pages: OfficePlayer[];
beforeEach(async () => {
  shelf.clear();
  pages = [await page(), await page()];
}, 60_000);
afterEach(() => {
  for (const each of pages) each.end();
});

/**
 * A number is kept as a mantissa and a power of ten: 1.5 with unit 3 is 1500.
 */
const value = (number: ReadonlyBigNum) => number._num * 10 ** number._unit;

/** Both show the same moment; only the one in front goes on by itself. */
function stay(front: OfficePlayer, seconds: number): void {
  // Ten steps of 100 ms make a second, and the game ticks after each.
  for (let steps = 10 * seconds; steps > 0; steps--) {
    front.pass(100);
    front.game.tick();
  }
}
function turnTo(next: OfficePlayer, before: OfficePlayer): void {
  before.hide();
  // The clock is handed over before `show`, so that the next page goes on from the same moment.
  next.time = before.time;
  next.show();
}

test('what is bought in one page stays when the other one comes back, and both may sell', () => {
  const [older, newer] = pages;
  older.enter();
  older.hide();
  newer.start();
  newer.enter();
  newer.game.setAdviserLevelByID(1, 30);
  newer.game.addDoubleTime(300);
  newer.game.buildOffice(2);
  turnTo(older, newer);
  const { game } = older;
  expect([game.getAdviserLevelByID(1), value(game.getProdLineData(1).mult)]).toEqual([30, 2]);
  expect([game.getDoubleTime(), game.getOfficeInfoByID(2).buildTime]).toEqual([300, 600]);
  // Neither hears of the other while both sell.
  older.game.addAdviserLevelByID(1, 2);
  // Both began at 30, so 35 needs both gains, 2 and 3; if the last to store simply won, it would
  // be 32 or 33.
  newer.game.addAdviserLevelByID(1, 3);
  turnTo(older, newer);
  expect(older.game.getAdviserLevelByID(1)).toBe(35);
});

test('two pages side by side both earn', () => {
  const [left, right] = pages;
  left.enter();
  left.game.setAdviserLevelByID(1, 10);
  right.start();
  right.time = left.time;
  right.enter();
  const gold = value(right.game.getTotalGold());
  // The pages take turns second by second, so that their clocks never drift further apart than
  // that.
  for (let seconds = 0; seconds < 600; seconds++) for (const each of pages) stay(each, 1);
  for (const each of pages) each.hide();
  left.show();
  // Gold per second and page: about 1200 for two pages in 600 seconds gives a share of 1.
  const share = (value(left.game.getTotalGold()) - gold) / (2 * 600);
  expect(share).toBeGreaterThan(0.97);
  expect(share).toBeLessThan(1.2);
});

test.each(Array.from({ length: GAMES }, (_, index) => SEED + index))(
  'game %i: every second is paid once, in whatever page it passes',
  (seed) => {
    const random = dice(seed);
    let [front, back] = pages;
    front.enter();
    // One gold a second, here and away.
    front.game.setAdviserLevelByID(1, 10);
    back.start();
    back.time = front.time;
    const [start, gold] = [front.time, value(front.game.getTotalGold())];
    let [turns, coffee] = [0, 0];
    const turn = () => {
      turnTo(back, front);
      [front, back] = [back, front];
    };
    const actions = [
      // What stays in the background may still store something.
      () => void back.game.saveData(),
      () => stay(front, 1 + Math.floor(200 * random())),
      () => {
        front.hide();
        front.time += random() * 10 * MINUTE;
        front.show();
      },
      turn,
      turn,
      () => {
        // In about half the cases the page starts anew without having been hidden first.
        if (random() < 0.5) front.hide();
        front.time += random() * 5 * MINUTE;
        front.start();
      },
      () => {
        front.leave();
        front.time += random() * 5 * MINUTE;
      },
      () => {
        front.game.addDoubleTime(300);
        // As after a video.
        void front.game.saveData();
        // Coffee doubles one gold a second, so 300 seconds of it are worth 300 gold more.
        coffee += 300;
      },
    ];
    for (; turns < 60; turns++) {
      actions[Math.floor(random() * actions.length)]();
      if (!front.game.getIsIdleGame()) front.enter();
      // In three of ten turns the reward is left lying, and has to outlast whatever comes next.
      if (random() < 0.7) front.collect();
    }
    turn();
    front.enter();
    front.collect();
    // One gold for each second, and one more for each second of coffee that was used: 1000 seconds
    // with 300 of coffee given and 100 left make 1200.
    const due = (front.time - start) / 1000 + coffee - front.game.getDoubleTime();
    const paid = value(front.game.getTotalGold()) - gold;
    // Absences are counted in whole seconds.
    expect(Math.abs(paid - due)).toBeLessThan(2 * turns);
  },
);

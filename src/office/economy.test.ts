/*
 * Tests the money of the office from the first order to ten days of play, through the game's own
 * controllers and events. A fresh OfficePlayer before each test supplies the game, a clock that is
 * moved by hand and the outcome of videos. Time takes effect in two stages: the clock is moved,
 * then a tick or an event such as onshow lets the game notice. The expected sums build on a start
 * with 300 gold and on an adviser whose order takes 20 seconds.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OfficePlayer } from '../../test/officePlayer';
import { type EventName, engine, events, instantiate, Label, type Prefab } from '../engine';
import { BigNum, type ReadonlyBigNum, ResPath, TimeUtils, View } from '../frame';
import { UpgradeCode } from '../game';
import { Platform } from '../platform';
import { UIAdviserCtrl } from './adviser/ctrl';
import barScreen from './idle-common/prefab';
import officeScreen from './idle-game/prefab';
import { Item } from './item';
import { OfficeState, UIOfficeCtrl } from './office/ctrl';
import { figure, price, purse } from './officeView';
import { UIOfflineRewardCtrl } from './offline-reward/ctrl';
import { UIRankCtrl } from './rank/ctrl';
import listScreen from './rank/prefab';
import { Tables } from './tables';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

let player: OfficePlayer;
beforeEach(() => {
  player = new OfficePlayer();
});
afterEach(() => player.end());

/**
 * Counts the emits from now on, so it has to be called before the action under test.
 */
const heard = (event: EventName) => {
  const call = vi.fn();
  events.on(event, call, player);
  return call;
};
/** The office is open, and one step of its clock has passed. */
const openOffice = () => {
  events.emit(ResPath.IdleGame);
  player.game.tick();
};
/**
 * However many seconds pass, the game gets a single tick, so step(100) tests one long gap and not
 * a thousand short ones.
 */
const step = (seconds = 0.1) => {
  player.pass(seconds * 1000);
  player.game.tick();
};
/**
 * Works out _num times ten to the power of _unit. Rounding to 12 digits removes the noise of
 * floating point, so that toBe can be used on the result.
 */
const value = (number: ReadonlyBigNum) => Number((number._num * 10 ** number._unit).toPrecision(12));

// ---- The tables ------------------------------------------------------------------------------------------

test('the milestones and the rivals are all there', () => {
  const aims = [...Tables.Consultlv.getAll().values()];
  expect(aims).toHaveLength(237);
  // Adviser 1 has one milestone of this type, at level 275. It is the one that cuts the order time
  // from 20 to 5 in the test of jumps below.
  expect(
    aims.filter(({ AddType }) => AddType === 1).map(({ ConsultID, TargetUm }) => [ConsultID, TargetUm]),
  ).toEqual([
    [1, 275],
    ...[200, 300].map((level) => [2, level]),
    [3, 150],
    ...[275, 325, 450].map((level) => [4, level]),
    ...[375, 500, 600].map((level) => [5, level]),
    ...[250, 450, 500].map((level) => [6, level]),
    [7, 350],
    ...[425, 550].map((level) => [8, level]),
    ...[550, 625].map((level) => [9, level]),
    ...[475, 525].map((level) => [10, level]),
  ]);
  const starts = Array.from({ length: 10 }, (_, i) => aims.find(({ ConsultID }) => ConsultID === i + 1)!.Id);
  expect(starts).toEqual([1, 37, 73, 85, 115, 141, 148, 166, 191, 215]);
  const rivals = [...Tables.Rank.getAll().values()];
  // Seven units are left after the first 18, so this also fixes the number of rivals at 25.
  expect(rivals.map(({ unit }) => unit).slice(18)).toEqual([17, 16, 15, 13, 10, 6, 3]);
  expect(Tables.Guide.count).toBe(27);
});

// ---- Orders ----------------------------------------------------------------------------------------------

test('a newcomer has a garage and some gold, and nothing is earned until somebody is hired', () => {
  openOffice();
  step(100);
  const { game } = player;
  expect([value(game.getIdleGold()), value(game.getTotalGold())]).toEqual([300, 300]);
  expect([game.getCurUseOfficeID(), game.getProdLineLevelMax(), game.getOfficeInfoByID(2).canUnlock]).toEqual(
    [1, 50, true],
  );
});

test('an order pays when its time is full; what was worked beyond it stays with its adviser', () => {
  const { game } = player;
  game.setAdviserLevelByID(1, 1);
  openOffice();
  // A step of 0.1 takes the timer from 19.95 to 20.05: the order of 20 seconds pays 2, and 0.05
  // stays on the timer.
  game.getProdLineData(1).timer = 19.95;
  step();
  expect(value(game.getIdleGold())).toBeCloseTo(302);
  expect(game.getProductionTimer(1)).toBeCloseTo(0.05);
  game.setAdviserLevelByID(2, 1);
  game.addAdviceTimes(60);
  // Read after addAdviceTimes, so that the difference is what the single step pays: one order of
  // 2, although 60 seconds were added.
  const before = value(game.getIdleGold());
  step();
  expect(value(game.getIdleGold()) - before).toBeCloseTo(2);
});

test('an order of somebody who was never hired goes to a colleague', () => {
  player.game.setAdviserLevelByID(2, 1);
  openOffice();
  step();
  expect(player.game.getCurOrderID()).toBe(2);
});

test('milestones that a jump passes all count; after the last one nothing is promised', () => {
  const { game } = player;
  game.setAdviserLevelByID(1, 20);
  game.setAdviserLevelByID(1, 80);
  // At level 80 three milestones are passed, which makes 2 * 2 * 2 = 8, and the next one is 20
  // levels away, at 100.
  expect([value(game.getProdLineData(1).mult), game.getCurAimIndex(1), game.getNextAimLevelDt(1)]).toEqual([
    8, 3, 20,
  ]);
  game.setAdviserLevelByID(1, 274);
  expect([game.getCurrProdTime(1), game.getNextProdTime(1)]).toEqual([20, 5]);
  // Beyond the last milestone the distance is 0 and the multiplier undefined, so callers have to
  // handle both.
  game.setAdviserLevelByID(1, 900);
  expect([game.getCurrProdTime(1), game.getNextAimLevelDt(1), game.getNextAimMul(1)]).toEqual([
    5,
    0,
    undefined,
  ]);
  expect(game.getCurrAndNextAimName(1)).toEqual(['收益', '']);
});

test('double time doubles orders until it runs out, and luck multiplies them all', () => {
  const { game } = player;
  game.setAdviserLevelByID(1, 1);
  const ended = heard('idlegame-doubleend');
  Item.addPlayerItem(10002, 1);
  expect(value(game.getProductionByID(1))).toBe(2);
  Item.addPlayerItem(10002, 1);
  game.setDoubleTime(0.05);
  // The second clover doubles the order from 2 to 4 and the double time makes it 8. When that runs
  // out, 4 remain.
  expect(value(game.getProductionByID(1))).toBe(8);
  // The result is the time that was really used up, 0.05 of the 0.1 asked for.
  expect(game.countDownBuff(0.1)).toBe(0.05);
  expect([value(game.getProductionByID(1)), ended.mock.calls.length]).toEqual([4, 1]);
});

// ---- Buying ----------------------------------------------------------------------------------------------

test('a level costs its price, which is no loss of what was ever earned', () => {
  const { game } = player;
  const upgrade = () => UIAdviserCtrl.instance.onBtnInfoUpgradeClick(1);
  const gained = heard('add-gold');
  expect(upgrade()).toBe(UpgradeCode.Success);
  // The first level costs 80, so 300 becomes 220, while the total stays at 300 and no gain is
  // announced.
  expect([value(game.getIdleGold()), value(game.getTotalGold()), gained.mock.calls.length]).toEqual([
    220, 300, 0,
  ]);
  upgrade();
  upgrade();
  expect(upgrade()).toBe(UpgradeCode.NotGold);
  // 50 is the highest level that the first office allows.
  game.setAdviserLevelByID(1, 50);
  expect(upgrade()).toBe(UpgradeCode.LevelMax);
});

test('what is paid is what was read, and a price that seems to be covered is covered', () => {
  const { game } = player;
  // Number cannot read a suffix such as K, so the amounts in this test have to stay below a
  // thousand.
  const shown = (text: string) => Number(text);
  game.setAdviserLevelByID(1, 3);
  for (let levels = 0; levels < 20; levels++) {
    game.addIdleGold(new BigNum(402.7));
    const [before, cost] = [purse(game.getIdleGold()), price(game.getPrice(1))];
    game.raise(1);
    expect(shown(purse(game.getIdleGold()))).toBe(shown(before) - shown(cost));
    // Empties the purse, so that the next round starts from 402.7 alone and does not grow into
    // thousands.
    game.pay(game.getIdleGold());
  }
  // The purse cuts digits off where the price reads 80K. Rounded up, 79996 would seem to cover a
  // price of 80K and then be refused.
  expect([purse, figure, price].map((read) => read(new BigNum(79996)))).toEqual(['79.99K', '80K', '80K']);
  const thousands = Array.from({ length: 999 }, (_, index) => index + 1);
  // Collects the counts that read wrongly, so a failure lists them all.
  expect(thousands.filter((count) => figure(new BigNum(count * 1000)) !== `${count}K`)).toEqual([]);
});

test('an office is built for gold or a video, once, and goes on after a restart', async () => {
  const { data, instance } = UIOfficeCtrl;
  expect([data.getDefaultIndex(), data.getOfficeStateByID(2), data.getOfficeStateByID(3)]).toEqual([
    1,
    OfficeState.Lock,
    OfficeState.Goto,
  ]);
  // A video that is not watched to its end must leave the office locked.
  player.watches = () => false;
  instance.unLockOffice(2);
  await Promise.resolve();
  expect(data.getOfficeStateByID(2)).toBe(OfficeState.Lock);
  player.watches = () => true;
  instance.unLockOffice(2);
  // The second request comes before the first video has ended. The building time below shows that
  // the office is still built just once.
  instance.unLockOffice(2);
  await new Promise(setImmediate);
  openOffice();
  step(100);
  // Building takes 600 seconds, of which 100 have passed. The gold is untouched, as the video
  // paid.
  expect([data.getBuildingTime(2), value(player.game.getIdleGold())]).toEqual([500, 300]);
  events.emit('onhide');
  void player.game.saveData();
  player.start();
  // With 500 seconds left, 499 pass while the game is closed, so the office is one second short
  // when it opens. The step of 2 then completes it.
  player.pass(499 * 1000);
  openOffice();
  expect(player.game.getProdLineLevelMax()).toBe(50);
  step(2);
  expect([player.game.getCurUseOfficeID(), player.game.getProdLineLevelMax()]).toEqual([2, 150]);
});

test.each(['it has been built for gold', 'it is ready'])(
  'a video for an office that ends when %s pays for the next thing',
  async (meanwhile) => {
    const { data, instance } = UIOfficeCtrl;
    const keep = vi.spyOn(Platform.instance, 'keepVideo').mockReturnValue();
    if (meanwhile === 'it is ready') {
      // The video is started while the office is being built, and the countdown finishes the
      // building before the video ends. In the other case the office is bought while its video
      // still runs.
      data.buildOffice(2);
      instance.skipBuilding(2);
      player.game.countDownBuilding(HOUR);
    } else {
      instance.unLockOffice(2);
      data.buildOffice(2);
    }
    // Lets the pending promises of the video settle. What it would have paid for is gone by then,
    // so it has to be kept, once.
    await new Promise(setImmediate);
    expect(keep).toHaveBeenCalledOnce();
  },
);

test('a higher office brings those below it along', () => {
  player.game.setOfficeLevelByID(3, 1);
  expect([2, 3].map((id) => UIOfficeCtrl.data.getOfficeStateByID(id))).toEqual([
    OfficeState.IsGet,
    OfficeState.IsUsing,
  ]);
  expect(player.game.getProdLineLevelMax()).toBe(250);
});

// ---- Away ------------------------------------------------------------------------------------------------

/** An adviser who earns one gold a second. */
const hireOne = () => player.game.setAdviserLevelByID(1, 10);
/**
 * The total is not reduced by spending, so this holds even after something was bought.
 */
const earned = () => value(player.game.getTotalGold()) - 300;

test.each([
  ['a moment is paid at once', { away: 119 }, 119, 0],
  ['a longer absence waits to be collected', { away: 120 }, 0, 120],
  ['coffee counts twice, as far as it lasts', { away: 200, coffee: 300 }, 0, 400],
  ['coffee that runs out counts for its part', { away: 500, coffee: 100 }, 0, 600],
  ['a clock that was set back takes nothing away', { away: -3600, coffee: 100 }, 0, 0],
])('%s', (_, { away, coffee = 0 }: { away: number; coffee?: number }, paid, owed) => {
  hireOne();
  openOffice();
  player.leave();
  // Set after leaving, so that no tick uses up coffee before the absence begins. The clock is then
  // moved directly, as it may also go backwards.
  player.game.setDoubleTime(coffee);
  player.time += away * 1000;
  events.emit(ResPath.IdleGame);
  expect(earned()).toBeCloseTo(paid);
  // Coffee is already counted in: 500 seconds away with 100 of coffee make 500 + 100 = 600 seconds
  // owed. From 120 seconds on, nothing is paid before it is collected.
  expect(UIOfflineRewardCtrl.data.getOfflineTime()).toBe(owed);
  expect(player.game.getDoubleTime()).toBe(Math.max(0, coffee - Math.max(0, away)));
});

test('the background counts once: gold, coffee and a building site', () => {
  const { game } = player;
  hireOne();
  openOffice();
  step();
  game.setDoubleTime(400);
  game.buildOffice(2);
  events.emit('onhide');
  player.pass(300 * 1000);
  events.emit('onshow');
  // This tick must not count the 300 seconds again that onshow has dealt with.
  game.tick();
  player.collect();
  for (let steps = 0; steps < 10; steps++) step();
  expect(earned()).toBeCloseTo(2 * 300, 0);
  // 400 seconds of coffee less 300 in the background and 1 in the ten steps leave 99. The building
  // site goes from 600 to 299 in the same way.
  expect(game.getDoubleTime()).toBeCloseTo(99);
  expect(game.getOfficeInfoByID(2).buildTime).toBeCloseTo(299);
  // Some hosts say twice that the game is back.
  events.emit('onshow');
  player.collect();
  expect(earned()).toBeCloseTo(2 * 300, 0);
});

test('an absence that nobody collected is kept with the next one, and paid once', () => {
  hireOne();
  openOffice();
  player.leave();
  player.pass(HOUR);
  events.emit(ResPath.IdleGame);
  player.start();
  player.pass(HOUR);
  // Listening starts after the first offer, so the one call is the offer for both hours together.
  const offered = heard(ResPath.UIOfflineReward);
  player.enter();
  expect(offered).toHaveBeenCalledTimes(1);
  expect(earned()).toBeCloseTo(2 * 3600, 0);
  player.collect();
  events.emit('onhide');
  events.emit('onshow');
  expect(earned()).toBeCloseTo(2 * 3600, 0);
});

test('what was earned before the page was lost is not paid again', () => {
  hireOne();
  openOffice();
  for (let seconds = 0; seconds < 25; seconds++) step(1);
  // Of 25 seconds, 20 make one full order and 5 are still unfinished.
  expect(earned()).toBe(20);
  player.start();
  events.emit(ResPath.IdleGame);
  // Paying the 25 seconds again would give about 45. The limit of 26 leaves room for the
  // unfinished order and a second more.
  expect(earned()).toBeLessThanOrEqual(26);
});

// ---- The books ------------------------------------------------------------------------------------------

/** A screen as it stands in the game, and what its labels say. */
function stand(screen: Prefab) {
  const view = engine.scene!.add(instantiate(screen)).get(View);
  view.onOpen();
  // The label is read when the function is called, so a screen opened before the work has to have
  // kept up with it.
  return (label: string) => view.dict[label].get(Label).string;
}

test('at each hour, what was earned, what was spent and what the screens show agree', () => {
  const { game } = player;
  const [earned, spent] = [new BigNum(300), new BigNum()];
  // Taken out before they are replaced. They lose their object that way, hence the call with game.
  const { addIdleGold, pay } = game;
  game.addIdleGold = (amount) => {
    earned.add(amount);
    addIdleGold.call(game, amount);
  };
  game.pay = (price) => {
    spent.add(price);
    pay.call(game, price);
  };
  for (let hour = 1; hour <= 8; hour++) {
    player.solve(8);
    player.enter();
    const [office, bar] = [officeScreen, barScreen].map(stand);
    player.work(60);
    const list = stand(listScreen);
    const [gold, total] = [game.getIdleGold(), game.getTotalGold()];
    // A rival with exactly the same fortune counts as richer, so a tie gives the player the lower
    // place.
    const richer = [...Tables.Rank.getAll().values()].filter(({ money, unit }) =>
      new BigNum(money, unit).gte(total),
    );
    // Ratios are compared, as the amounts grow far beyond what a fixed tolerance could suit. add
    // changes its own number, so the sums are worked out on copies.
    expect(value(new BigNum(total).div(earned))).toBeCloseTo(1, 9);
    expect(value(new BigNum(gold).add(spent).div(earned))).toBeCloseTo(1, 9);
    expect([office('lblProfit'), bar('lblGold'), list('money'), list('rank')]).toEqual([
      figure(game.getProductionByID(game.getCurOrderID())),
      purse(gold),
      purse(total),
      String(richer.length + 1),
    ]);
    player.leave();
  }
});

// ---- Ten days --------------------------------------------------------------------------------------------

test('ten days with breaks, wrong clocks, failing videos and lost pages: nothing sticks, nothing is lost', () => {
  let chance = 7;
  // A generator with a fixed seed makes every run repeat the same luck. The first draw is 7 *
  // 16807 = 117649, which gives about 0.00005, so the first video succeeds.
  const random = () => (chance = (chance * 16807) % 2147483647) / 2147483647;
  player.watches = () => random() < 0.7;
  let before = 0;
  for (let visit = 0; visit < 40; visit++) {
    player.solve(8);
    // The total is copied because entering changes it, and the difference is needed afterwards.
    const [total, rate] = [new BigNum(player.game.getTotalGold()), player.game.getProdByEverySecond()];
    const left = player.game.getIdleOfflineTime();
    // Without a stored time nothing is due, and a clock that was set back counts as no absence.
    const away = left && Math.max(0, TimeUtils.instance.getServerTime() - left);
    player.enter();
    const paid = new BigNum(player.game.getTotalGold()).sub(total);
    const due = rate.mul(new BigNum(away));
    if (due._num > 0) expect(value(paid.div(due))).toBeCloseTo(1, 6);
    player.work(10);
    expect(player.wealth).toBeGreaterThanOrEqual(before);
    expect(player.game.getIdleGold()._num).toBeGreaterThanOrEqual(0);
    // Taken after the work, so the next check also covers the absence, a lost page and a changed
    // clock. The tiny allowance is for rounding.
    before = player.wealth - 1e-9;
    // Three ways to stop: the page is lost without a farewell, it merely goes to the background,
    // or the office is left properly.
    if (visit % 7 === 3) player.start();
    else if (visit % 7 === 5) events.emit('onhide');
    else player.leave();
    if (visit % 11 === 6) player.time -= 2 * HOUR;
    // Ten breaks of 12 hours and thirty of 3.8 make 234 hours, close to ten days. Even after the
    // clock was set back by two hours, the break ends later than it began.
    player.pass((visit % 4 === 3 ? 12 : 3.8) * HOUR);
  }
  const { game } = player;
  const advisers = [...Tables.Consult.getAll().keys()];
  // No adviser may have a milestone left. Listing the ids shows who is stuck if the test fails.
  expect(advisers.filter((id) => game.getNextAimLevelDt(id) > 0)).toEqual([]);
  expect([game.getCurUseOfficeID(), game.getGuideIsAllEnd()]).toEqual([8, true]);
  expect(value(game.getGlobalMult())).toBe(5000);
  UIRankCtrl.data.updateRankList();
  expect(UIRankCtrl.data.getMyData()!.rankIndex).toBe(1);
});

import { engine, events, memoryStorage, replaceHost } from '../src/engine';
import { Data, Manager, ModuleManager, ResPath } from '../src/frame';
import { GameData } from '../src/game';
import { officeControllers } from '../src/office';
import { UIAdviserCtrl } from '../src/office/adviser/ctrl';
import { UIGuideCtrl } from '../src/office/guide/ctrl';
import { IdleGameCtrl } from '../src/office/idle-game/ctrl';
import { UIOfficeCtrl } from '../src/office/office/ctrl';
import { UIOfflineRewardCtrl } from '../src/office/offline-reward/ctrl';
import { Platform } from '../src/platform';

const TICK = 100;
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** For tests and figures: plays the office without its screens, with a clock and a storage of its own. */
export class OfficePlayer {
  time = new Date(2024, 4, 1, 8).getTime();
  /** Whether the next videos are watched to their end. */
  watches = () => true;

  private due: { at: number; call: () => void }[] = [];
  private readonly restore: () => void;

  /** Two pages that a player has open share a storage. */
  constructor(storage = memoryStorage) {
    this.restore = replaceHost({
      storage,
      now: () => this.time,
      uptime: () => this.time,
      log: () => {},
      setTimeout: (call, milliseconds) => this.due.push({ at: this.time + milliseconds, call }),
      setInterval: () => 0,
    });
    if (storage === memoryStorage) storage.clear();
    this.start();
  }

  get game() {
    return IdleGameCtrl.data;
  }

  /** The page is loaded: the storage alone has stayed. */
  start(): void {
    engine.clear();
    Manager.clear();
    Data.allData.clear();
    Platform._instance = null;
    new GameData().init();
    ModuleManager.controllers = officeControllers;
    void new Manager();
    engine.openScene(null);
    const nothing = () => Promise.resolve() as Promise<never>;
    Object.assign(Manager.UI, { open: nothing, close: nothing });
    Manager.Effect.showIdleGoldEffect = () => {};
    Platform.instance.showRewardVideoAd = () => (this.watches() ? Promise.resolve() : Promise.reject());
    this.pass(TICK);
  }

  end(): void {
    engine.clear();
    this.restore();
  }

  /** Lets time pass, without the office's own clock. */
  pass(milliseconds: number): void {
    this.time += milliseconds;
    const due = this.due.filter(({ at }) => at <= this.time);
    this.due = this.due.filter(({ at }) => at > this.time);
    for (const { call } of due) call();
  }

  // ---- What a player does --------------------------------------------------------------------------------

  /** Solves puzzles, each followed by a walk on the map. */
  solve(count: number): void {
    const player = GameData.instance;
    for (let left = count; left > 0 && player.getTopLevel() < player.getMaxLevel(); left--) {
      const level = player.getTopLevel() + 1;
      player.setTopLevel(level);
      player.saveData();
      events.emit('next-topLevel');
      events.emit(ResPath.UIHome, level, level + 1);
      events.emit('enter-map');
      if (level === 5) events.emit('reward-effend', 1);
      this.followGuide();
    }
  }

  enter(): void {
    events.emit(ResPath.IdleGame);
    this.collect();
    events.emit('enter-idle');
    this.followGuide();
  }
  leave(): void {
    events.emit(ResPath.UIHome);
  }
  /** Another page, or another program, comes to the front. */
  hide(): void {
    events.emit('onhide');
  }
  show(): void {
    events.emit('onshow');
  }

  /** What was earned meanwhile. */
  collect(times = 1): void {
    if (UIOfflineRewardCtrl.data.getOfflineTime() > 0) UIOfflineRewardCtrl.instance.reward(times);
  }

  /** Stays in the office for some minutes, taps, and spends what comes in. */
  work(minutes: number, tapsPerSecond = 2): void {
    const ticks = (minutes * MINUTE) / TICK;
    for (let tick = 1; tick <= ticks; tick++) {
      this.pass(TICK);
      if (tick % Math.round(10 / tapsPerSecond) === 0) this.game.advise();
      this.game.tick();
      if (tick % 50 === 0) this.spend();
    }
  }

  /** The cheapest first, as long as there is gold. */
  spend(): void {
    for (const [id] of this.game.getOfficeCanBuildMin()) UIOfficeCtrl.instance.unLockOffice(id);
    for (
      let best = this.game.getAdviserCanUpgradeMinList()[0];
      best;
      best = this.game.getAdviserCanUpgradeMinList()[0]
    )
      UIAdviserCtrl.instance.onBtnInfoUpgradeClick(best[0]);
  }

  /** A usual day: four breaks with some puzzles and a while in the office, then a night. */
  spendDay(): void {
    for (const pause of [4, 4, 4, 12]) {
      this.solve(8);
      this.enter();
      this.work(10);
      this.leave();
      this.pass(pause * HOUR - 10 * MINUTE);
    }
  }

  followGuide(): void {
    const { data, instance } = UIGuideCtrl;
    while (data.getCurGuide()) {
      const { buttonID } = data.getCurGuide()!;
      if (buttonID === 301) this.game.advise();
      if (buttonID === 401) UIAdviserCtrl.instance.onBtnInfoUpgradeClick(1);
      const opensAdvisers = buttonID === 302;
      instance.next();
      if (opensAdvisers) events.emit('adviser-open');
    }
  }

  /** How rich the player is, as a power of ten. */
  get wealth(): number {
    const total = this.game.getTotalGold();
    return Math.log10(total._num) + total._unit;
  }
}

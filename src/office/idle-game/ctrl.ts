import { BigNum, Data, eLayer, Global, LogUtils, Manager, opens, ResPath, TimeUtils } from '../../frame';
import { IdleGameData } from '../model/idleGameData';

/** Opens and closes the office, and pays what was earned in the player's absence. */
export class IdleGameCtrl extends opens({
  path: ResPath.IdleGame,
  layer: eLayer.Default,
  record: IdleGameData,
}) {
  declare static instance: IdleGameCtrl;

  override registerEventListener(): void {
    super.registerEventListener();
    this.on(ResPath.UIHome, this.onCloseView);
    this.on('onshow', this.onShow);
    this.on('onhide', this.offLine);
    this.on('not-loaded', this.onNotLoaded);
  }

  override open(): void {
    this.checkOffline();
    this.emit('gamelog', 'Idle_in');
    IdleGameCtrl.data.setIsIdleGame(true);
    super.open();
    // One that failed late may have been asked for again.
    this.opening.catch(() => Manager.UI.isOpen(ResPath.IdleGame) || this.leave());
  }

  /** Whoever was told that the office got lost goes on without it. */
  private onNotLoaded(path: string): void {
    if (path !== ResPath.IdleGame) return;
    Manager.UI.forget(path);
    this.leave();
  }

  onCloseView(): void {
    void this.close();
    this.leave();
    this.emit('gamelog', 'Idle_out');
  }

  /** The player is elsewhere, by whatever way, or never got here. */
  leave(): void {
    IdleGameCtrl.data.setIsIdleGame(false);
    this.offLine();
  }

  onShow(): void {
    if (IdleGameCtrl.data.getIsIdleGame()) this.checkOffline();
  }

  offLine(): void {
    const { data } = IdleGameCtrl;
    if (data.getIdleIsOffline()) return;
    Data.saveAllData();
    data.setIdleIsOffline(true);
  }

  /** Pays an absence, once: a short one at once, a long one on a page of its own. */
  checkOffline(): void {
    const { data } = IdleGameCtrl;
    const now = TimeUtils.instance.getServerTime();
    const left = data.getIdleOfflineTime();
    data.setIdleLoginTime(now);
    // Whoever is here already is paid order by order.
    if (!data.getIdleIsOffline()) return;
    data.setIdleIsOffline(false);
    // A clock that was set back takes nothing away.
    const away = Math.max(0, now - left);
    LogUtils.log('离线时间戳:', left, '离线秒数:', away, '奖励界面:', Global.OfflineViewTime);
    if (left === 0) return;
    data.setIdleOfflineTime(now);
    data.countDownBuilding(away);
    const seconds = away + data.countDownBuff(away);
    if (away >= Global.OfflineViewTime) this.emit(ResPath.UIOfflineReward, seconds);
    else data.addIdleGold(data.getProdByEverySecond().mul(new BigNum(seconds)));
  }
}

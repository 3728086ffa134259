import { BigNum, Data, eLayer, eUITranstorm, Manager, opens, ResPath, VO } from '../../frame';
import { IdleGameCtrl } from '../idle-game/ctrl';

export class UIOfflineRewardVO extends VO {
  /** The seconds that are still to be paid: they wait until they are collected. */
  offlineDelta = 0;

  override balances(): string[] {
    return ['offlineDelta'];
  }
  override saveField(): string[] {
    return ['offlineDelta'];
  }
}

export class UIOfflineRewardData extends Data<UIOfflineRewardVO> {
  override NAME = 'UIOfflineRewardData';
  override _vo = new UIOfflineRewardVO();

  getOfflineTime(): number {
    return this._vo.offlineDelta;
  }
  setOfflineTime(seconds: number): void {
    this._vo.offlineDelta = seconds;
  }
  getOfflineTimeGold(): BigNum {
    return IdleGameCtrl.data.getProdByEverySecond().mul(new BigNum(this.getOfflineTime()));
  }
}

/** Opens the page with what the advisers have earned meanwhile, and pays it. */
export class UIOfflineRewardCtrl extends opens({
  path: ResPath.UIOfflineReward,
  layer: eLayer.PopPanel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIOfflineRewardData,
  // Who is off to the map finds it at the next visit.
  yieldsTo: ResPath.UIHome,
}) {
  declare static instance: UIOfflineRewardCtrl;

  override registerEventListener(): void {
    super.registerEventListener();
    this.on('enter-idle', this.onEnterIdle);
  }

  /** An absence that was never collected counts with the new one. */
  override open(seconds: number): void {
    const { data } = UIOfflineRewardCtrl;
    this.emit('gamelog', 'Offline_appear');
    data.setOfflineTime(data.getOfflineTime() + seconds);
    Data.saveAllData();
    super.open();
  }

  /** What an earlier run or another page has left uncollected is offered again. */
  onEnterIdle(): void {
    if (UIOfflineRewardCtrl.data.getOfflineTime() > 0 && !Manager.UI.isOpen(ResPath.UIOfflineReward))
      this.emit(ResPath.UIOfflineReward, 0);
  }

  /** Pays all that is owed, once. */
  reward(mult = 1): void {
    const { data } = UIOfflineRewardCtrl;
    const gold = data.getOfflineTimeGold().mul(new BigNum(mult));
    data.setOfflineTime(0);
    IdleGameCtrl.data.addIdleGold(gold);
    Data.saveAllData();
    Manager.Effect.showIdleGoldEffect();
  }
}

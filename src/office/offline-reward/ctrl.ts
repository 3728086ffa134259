import { BigNum, Data, eLayer, eUITranstorm, Manager, opens, ResPath, VO } from '../../frame';
import { IdleGameCtrl } from '../idle-game/ctrl';

export class UIOfflineRewardVO extends VO {
  /** The seconds that are still to be paid: they wait until they are collected. */
  offlineDelta = 0;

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
}) {
  declare static instance: UIOfflineRewardCtrl;

  /** The page was shown in this run and is still to be collected. */
  private isOffered = false;

  override registerEventListener(): void {
    super.registerEventListener();
    this.on('enter-idle', this.onEnterIdle);
  }

  /** An absence that was never collected counts with the new one. */
  override open(seconds: number): void {
    const { data } = UIOfflineRewardCtrl;
    this.isOffered = true;
    this.emit('gamelog', 'Offline_appear');
    data.setOfflineTime(data.getOfflineTime() + seconds);
    Data.saveAllData();
    super.open();
  }

  /** What a run that ended early has left uncollected is offered again. */
  onEnterIdle(): void {
    if (!this.isOffered && UIOfflineRewardCtrl.data.getOfflineTime() > 0)
      this.emit(ResPath.UIOfflineReward, 0);
  }

  /** Pays all that is owed, once. */
  reward(mult = 1): void {
    const { data } = UIOfflineRewardCtrl;
    this.isOffered = false;
    const gold = data.getOfflineTimeGold().mul(new BigNum(mult));
    data.setOfflineTime(0);
    // It came up again when the player was away during the video.
    void this.close();
    IdleGameCtrl.data.addIdleGold(gold);
    Data.saveAllData();
    Manager.Effect.showIdleGoldEffect();
  }
}

import { after, type Node } from '../../engine';
import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';
import { Platform } from '../../platform';
import { switchNumber } from '../switches';

/** At this blow a banner may come, and so many seconds later it goes. */
const BANNER_HIT = 4;
const BANNER_TIME = 2;

export class UIPigRewardVO extends VO {
  /** How far the pig is broken, 0 to 1. */
  progress = 0;
  /** 0 the page of the blows, 1 that of the reward. */
  viewPageIndex = 0;
  /** Blows that counted. */
  rewardNum = 0;
  hitMax = 8;
}

type PigState = Pick<UIPigRewardVO, 'progress' | 'viewPageIndex' | 'rewardNum'>;

export class UIPigRewardData extends Data<UIPigRewardVO> {
  override NAME = 'UIPigRewardData';
  override _vo = new UIPigRewardVO();

  resetData(): void {
    this.setData({ progress: 0, viewPageIndex: 0, rewardNum: 0 });
  }
  setData({ progress, viewPageIndex, rewardNum }: PigState): void {
    this.setViewPageIndex(viewPageIndex);
    this.setProgressNum(progress);
    this.setRewardNum(rewardNum);
  }
  getProgressNum(): number {
    return this._vo.progress;
  }
  setProgressNum(progress: number): void {
    this._vo.progress = progress;
    this.emit('power-progress');
  }
  addProgressNum(change: number): void {
    this.setProgressNum(this._vo.progress + change);
  }
  getRewardNum(): number {
    return this._vo.rewardNum;
  }
  setRewardNum(count: number): void {
    this._vo.rewardNum = count;
    this.emit('power-reward-num');
  }
  addRewardNum(change: number): void {
    this.setRewardNum(this._vo.rewardNum + change);
  }
  getViewPageIndex(): number {
    return this._vo.viewPageIndex;
  }
  setViewPageIndex(page: number): void {
    this._vo.viewPageIndex = page;
  }
  getHitMaxNum(): number {
    return this._vo.hitMax;
  }
}

/** Opens the golden pig, and counts the blows on it. */
export class UIPigRewardCtrl extends opens({
  path: ResPath.UIPigReward,
  layer: eLayer.PopPanel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIPigRewardData,
}) {
  static override instance: UIPigRewardCtrl;

  override open(): void {
    UIPigRewardCtrl.data.resetData();
    super.open();
  }

  /** Counts a blow; a banner may be laid over the anchor. */
  onHit(anchor: Node): void {
    const { data } = UIPigRewardCtrl;
    if (data.getRewardNum() >= data.getHitMaxNum()) return;
    data.addProgressNum(1 / data.getHitMaxNum());
    data.addRewardNum(1);
    if (data.getRewardNum() === BANNER_HIT && switchNumber('BannerMistake') === 0) this.flashBanner(anchor);
  }

  private flashBanner(anchor: Node): void {
    const platform = Platform.instance;
    platform.showBannerAd(anchor);
    after(BANNER_TIME, () => {
      platform.hideBannerAd();
      platform.destroyBannerAd();
    });
  }

  /** Called when the player takes the reward. */
  onReward(): void {}
}

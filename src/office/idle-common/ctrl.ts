import { Ctrl, Data, eLayer, ResPath, VO } from '../../frame';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { openPage } from '../pages';
import { UIRankCtrl } from '../rank/ctrl';

export class UIIdleGameCommonVO extends VO {}

/** Tells where something can be done, for the red dots. */
export class UIIdleGameCommonData extends Data<UIIdleGameCommonVO> {
  override NAME = 'UIIdleGameCommonData';
  override _vo = new UIIdleGameCommonVO();

  getAdviserCanUpgrade(): boolean {
    return IdleGameCtrl.data.getAdviserCanUpgrade();
  }
  getOfficeCanBuild(): boolean {
    return IdleGameCtrl.data.getOfficeCanBuild();
  }
  getRankCanRemind(): boolean {
    return !UIRankCtrl.data.getIsClickRank();
  }
}

/** Opens the bar that lies over all pages of the office. */
export class UIIdleGameCommonCtrl extends Ctrl {
  static instance: UIIdleGameCommonCtrl;
  static data: UIIdleGameCommonData;

  constructor() {
    super();
    UIIdleGameCommonCtrl.instance = this;
    UIIdleGameCommonCtrl.data = new UIIdleGameCommonData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIIdleGameCommon, this.onOpenUIIdleGameCommonView);
  }

  onOpenUIIdleGameCommonView(): void {
    openPage(ResPath.UIIdleGameCommon, eLayer.Common);
  }
}

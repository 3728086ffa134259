import { Ctrl, Data, eLayer, eUITranstorm, ResPath, VO } from '../../frame';
import { openPage } from '../pages';

export class UIGlobalMultTipsVO extends VO {}

export class UIGlobalMultTipsData extends Data<UIGlobalMultTipsVO> {
  override NAME = 'UIGlobalMultTipsData';
  override _vo = new UIGlobalMultTipsVO();
}

/** Tells what the multiplier of all income is, and where to get more of it. */
export class UIGlobalMultTipsCtrl extends Ctrl {
  static instance: UIGlobalMultTipsCtrl;
  static data: UIGlobalMultTipsData;

  constructor() {
    super();
    UIGlobalMultTipsCtrl.instance = this;
    UIGlobalMultTipsCtrl.data = new UIGlobalMultTipsData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIGlobalMultTips, this.onOpenUIGlobalMultTipsView);
  }

  onOpenUIGlobalMultTipsView(): void {
    openPage(ResPath.UIGlobalMultTips, eLayer.Tips, eUITranstorm.Scale, true);
  }
}

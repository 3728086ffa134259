import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

export class UIGlobalMultTipsVO extends VO {}

export class UIGlobalMultTipsData extends Data<UIGlobalMultTipsVO> {
  override NAME = 'UIGlobalMultTipsData';
  override _vo = new UIGlobalMultTipsVO();
}

/** Tells what the multiplier of all income is, and where to get more of it. */
export class UIGlobalMultTipsCtrl extends opens({
  path: ResPath.UIGlobalMultTips,
  layer: eLayer.Tips,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIGlobalMultTipsData,
  yieldsTo: ResPath.UIHome,
}) {}

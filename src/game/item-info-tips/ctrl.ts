import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

/** Whom the popup is about. */
export interface FanInfo {
  id: number;
  /** How the role is got: 1 by a level, 2 by a video, 3 by both. */
  type: number;
  /** The player has it. */
  isGet: boolean;
}

export class UIItemInfoTipsVO extends VO implements FanInfo {
  id = 0;
  isGet = false;
  type = 1;
}

export class UIItemInfoTipsData extends Data<UIItemInfoTipsVO> {
  override NAME = 'UIItemInfoTipsData';
  override _vo = new UIItemInfoTipsVO();
}

/** Opens the popup about a fan. */
export class UIItemInfoTipsCtrl extends opens({
  path: ResPath.UIItemInfoTips,
  layer: eLayer.Default,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIItemInfoTipsData,
}) {
  override open({ id, type, isGet }: FanInfo): void {
    Object.assign(UIItemInfoTipsCtrl.data.vo, { id, type, isGet });
    super.open();
  }
}

import { Data, eLayer, opens, ResPath, VO } from '../../frame';
import { IdleGameCtrl } from '../idle-game/ctrl';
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
export class UIIdleGameCommonCtrl extends opens({
  path: ResPath.UIIdleGameCommon,
  layer: eLayer.Common,
  record: UIIdleGameCommonData,
}) {}

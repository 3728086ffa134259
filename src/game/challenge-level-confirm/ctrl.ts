import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';
import { UIChallengeLevelData, UIChallengeLevelVO } from '../challenge-level/ctrl';

export class UIChallengeLevelConfirmVO extends UIChallengeLevelVO {}

export class UIChallengeLevelConfirmData extends UIChallengeLevelData {
  override NAME = 'UIChallengeLevelConfirmData';
  override _vo = new UIChallengeLevelConfirmVO();
}

/** Opens the question whether to skip a challenge level. */
export class UIChallengeLevelConfirmCtrl extends opens({
  path: ResPath.UIChallengeLevelConfirm,
  layer: eLayer.Common,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIChallengeLevelConfirmData,
}) {
  override open(level: number): void {
    UIChallengeLevelConfirmCtrl.data.setPanelLevel(level);
    super.open();
  }
}

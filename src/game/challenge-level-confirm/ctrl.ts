import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

export class UIChallengeLevelConfirmVO extends VO {
  panelLevel = 0;
}

export class UIChallengeLevelConfirmData extends Data<UIChallengeLevelConfirmVO> {
  override NAME = 'UIChallengeLevelConfirmData';
  override _vo = new UIChallengeLevelConfirmVO();

  getPanelLevel(): number {
    return this._vo.panelLevel;
  }
  setPanelLevel(level: number): void {
    this._vo.panelLevel = level;
  }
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

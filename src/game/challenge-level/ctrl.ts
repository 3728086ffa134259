import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

export class UIChallengeLevelVO extends VO {
  /** The level number that the gate is about. */
  panelLevel = 0;
}

export class UIChallengeLevelData extends Data<UIChallengeLevelVO> {
  override NAME = 'UIChallengeLevelData';
  override _vo = new UIChallengeLevelVO();

  getPanelLevel(): number {
    return this._vo.panelLevel;
  }
  setPanelLevel(level: number): void {
    this._vo.panelLevel = level;
  }
}

/** Opens the gate before a challenge level. */
export class UIChallengeLevelCtrl extends opens({
  path: ResPath.UIChallengeLevel,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIChallengeLevelData,
}) {
  override open(level: number): void {
    UIChallengeLevelCtrl.data.setPanelLevel(level);
    super.open();
  }
}

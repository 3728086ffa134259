import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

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
export class UIChallengeLevelCtrl extends Ctrl {
  static instance: UIChallengeLevelCtrl;
  static data: UIChallengeLevelData;

  constructor() {
    super();
    UIChallengeLevelCtrl.instance = this;
    UIChallengeLevelCtrl.data = new UIChallengeLevelData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIChallengeLevel, this.onOpenUIChallengeLevel);
  }

  onOpenUIChallengeLevel(level: number): void {
    UIChallengeLevelCtrl.data.setPanelLevel(level);
    Manager.UI.open(ResPath.UIChallengeLevel, eLayer.Panel, eUITranstorm.Scale, true);
  }
}

import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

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
export class UIChallengeLevelConfirmCtrl extends Ctrl {
  static instance: UIChallengeLevelConfirmCtrl;
  static data: UIChallengeLevelConfirmData;

  constructor() {
    super();
    UIChallengeLevelConfirmCtrl.instance = this;
    UIChallengeLevelConfirmCtrl.data = new UIChallengeLevelConfirmData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIChallengeLevelConfirm, this.onOpenUIChallengeLevelConfirm);
  }

  onOpenUIChallengeLevelConfirm(level: number): void {
    UIChallengeLevelConfirmCtrl.data.setPanelLevel(level);
    Manager.UI.open(ResPath.UIChallengeLevelConfirm, eLayer.Common, eUITranstorm.Scale, true);
  }
}

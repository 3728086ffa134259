import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIGameModeUnlockTipsVO extends VO {
  gameMode = 0;
  /** What the opener wants to happen once, when the tips close. */
  closeFunc: (() => void) | null = null;
}

export class UIGameModeUnlockTipsData extends Data<UIGameModeUnlockTipsVO> {
  override NAME = 'UIGameModeUnlockTipsData';
  override _vo = new UIGameModeUnlockTipsVO();
}

/** Opens the tips on a locked or newly opened mode. */
export class UIGameModeUnlockTipsCtrl extends Ctrl {
  static instance: UIGameModeUnlockTipsCtrl;
  static data: UIGameModeUnlockTipsData;

  constructor() {
    super();
    UIGameModeUnlockTipsCtrl.instance = this;
    UIGameModeUnlockTipsCtrl.data = new UIGameModeUnlockTipsData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIGameModeUnlockTips, this.onOpenUIGameModeUnlockTips);
  }

  onOpenUIGameModeUnlockTips(gameMode: number, closeFunc: (() => void) | null = null): void {
    Object.assign(UIGameModeUnlockTipsCtrl.data.vo, { gameMode, closeFunc });
    Manager.UI.open(ResPath.UIGameModeUnlockTips, eLayer.PopPanel, eUITranstorm.Scale, true);
  }
}

import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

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
export class UIGameModeUnlockTipsCtrl extends opens({
  path: ResPath.UIGameModeUnlockTips,
  layer: eLayer.PopPanel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIGameModeUnlockTipsData,
}) {
  override open(gameMode: number, closeFunc: (() => void) | null = null): void {
    Object.assign(UIGameModeUnlockTipsCtrl.data.vo, { gameMode, closeFunc });
    super.open();
  }
}

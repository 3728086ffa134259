import { eLayer, eUITranstorm, Manager, opens, ResPath } from '../../frame';
import { WonLevelData, WonLevelVO } from '../after-win/winText';

export class UIResultVO extends WonLevelVO {}

export class UIResultData extends WonLevelData {
  override NAME = 'UIResultData';
  override _vo = new UIResultVO();
}

/** Opens the page after a win. */
export class UIResultCtrl extends opens({
  path: ResPath.UIResultView,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIResultData,
}) {
  override registerEventListener(): void {
    super.registerEventListener();
    this.on('game-init', this.onGameInit);
  }

  override open(level: number): void {
    UIResultCtrl.data.setGameLevel(level);
    super.open();
  }
  /** While the player thinks, the page comes over the wire: the win finds it there. */
  onGameInit(): void {
    Manager.Assets.loadPrefab(ResPath.UIResultView);
  }
}

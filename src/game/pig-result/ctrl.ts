import { eLayer, eUITranstorm, Manager, opens, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { WonLevelData, WonLevelVO } from '../after-win/winText';

export class UIPigResultVO extends WonLevelVO {}

export class UIPigResultData extends WonLevelData {
  override NAME = 'UIPigResultData';
  override _vo = new UIPigResultVO();
}

/** Opens the page after a win on the hosts that have a gift bar. */
export class UIPigResultCtrl extends opens({
  path: ResPath.UIPigResult,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIPigResultData,
}) {
  override registerEventListener(): void {
    super.registerEventListener();
    this.on('game-init', this.onGameInit);
  }

  override open(level: number): void {
    UIPigResultCtrl.data.setGameLevel(level);
    super.open();
  }
  /** While the player thinks, the page comes over the wire. */
  onGameInit(): void {
    const platform = Platform.instance;
    if (platform.getIsQQ() || platform.getIsOppo()) Manager.Assets.loadPrefab(ResPath.UIPigResult);
  }
}

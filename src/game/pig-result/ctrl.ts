import { Ctrl, eLayer, eUITranstorm, Manager, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { WonLevelData, WonLevelVO } from '../after-win/winText';

export class UIPigResultVO extends WonLevelVO {}

export class UIPigResultData extends WonLevelData {
  override NAME = 'UIPigResultData';
  override _vo = new UIPigResultVO();
}

/** Opens the page after a win on the hosts that have a gift bar. */
export class UIPigResultCtrl extends Ctrl {
  static instance: UIPigResultCtrl;
  static data: UIPigResultData;

  constructor() {
    super();
    UIPigResultCtrl.instance = this;
    UIPigResultCtrl.data = new UIPigResultData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIPigResult, this.onOpenUIPigResult);
    this.on('game-init', this.onGameInit);
  }

  onOpenUIPigResult(level: number): void {
    UIPigResultCtrl.data.setGameLevel(level);
    Manager.UI.open(ResPath.UIPigResult, eLayer.Panel, eUITranstorm.Scale, true);
  }
  /** While the player thinks, the page comes over the wire. */
  onGameInit(): void {
    const platform = Platform.instance;
    if (platform.getIsQQ() || platform.getIsOppo()) Manager.Assets.loadPrefab(ResPath.UIPigResult);
  }
}

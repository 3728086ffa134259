import { Ctrl, eLayer, eUITranstorm, Manager, ResPath } from '../../frame';
import { WonLevelData, WonLevelVO } from '../after-win/winText';

export class UIResultVO extends WonLevelVO {}

export class UIResultData extends WonLevelData {
  NAME = 'UIResultData';
  _vo = new UIResultVO();
}

/** Opens the page after a win. */
export class UIResultCtrl extends Ctrl {
  static instance: UIResultCtrl;
  static data: UIResultData;

  constructor() {
    super();
    UIResultCtrl.instance = this;
    UIResultCtrl.data = new UIResultData();
  }

  registerEventListener(): void {
    this.on(ResPath.UIResultView, this.onOpenUIResultView);
    this.on('game-init', this.onGameInit);
  }

  onOpenUIResultView(level: number): void {
    UIResultCtrl.data.setGameLevel(level);
    Manager.UI.open(ResPath.UIResultView, eLayer.Panel, eUITranstorm.Scale, true);
  }
  /** While the player thinks, the page comes over the wire: the win finds it there. */
  onGameInit(): void {
    Manager.Assets.loadPrefab(ResPath.UIResultView);
  }
}

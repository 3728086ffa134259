import { Ctrl, eLayer, eUITranstorm, Manager, ResPath } from '../../frame';
import { closeOpened } from '../after-win/closeOpened';
import { WonLevelData, WonLevelVO } from '../after-win/winText';

export class UIResultVO extends WonLevelVO {}

export class UIResultData extends WonLevelData {
  override NAME = 'UIResultData';
  override _vo = new UIResultVO();
}

/** Opens the page after a win. */
export class UIResultCtrl extends Ctrl {
  static instance: UIResultCtrl;
  static data: UIResultData;

  private opening: Promise<unknown> = Promise.resolve();

  constructor() {
    super();
    UIResultCtrl.instance = this;
    UIResultCtrl.data = new UIResultData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIResultView, this.onOpenUIResultView);
    this.on('game-init', this.onGameInit);
  }

  onOpenUIResultView(level: number): void {
    UIResultCtrl.data.setGameLevel(level);
    this.opening = Manager.UI.open(ResPath.UIResultView, eLayer.Panel, eUITranstorm.Scale, true);
  }
  /** For the pages that lie over it and lead on themselves. */
  close(): Promise<void> {
    return closeOpened(ResPath.UIResultView, this.opening);
  }
  /** While the player thinks, the page comes over the wire: the win finds it there. */
  onGameInit(): void {
    Manager.Assets.loadPrefab(ResPath.UIResultView);
  }
}

import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIGiveUpCurrentLevelVO extends VO {}

export class UIGiveUpCurrentLevelData extends Data<UIGiveUpCurrentLevelVO> {
  override NAME = 'UIGiveUpCurrentLevelData';
  override _vo = new UIGiveUpCurrentLevelVO();
}

/** Opens the question whether to leave the level. */
export class UIGiveUpCurrentLevelCtrl extends Ctrl {
  static instance: UIGiveUpCurrentLevelCtrl;
  static data: UIGiveUpCurrentLevelData;

  constructor() {
    super();
    UIGiveUpCurrentLevelCtrl.instance = this;
    UIGiveUpCurrentLevelCtrl.data = new UIGiveUpCurrentLevelData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIGiveUpCurrentLevel, this.onOpenUIGiveUpCurrentLevel);
  }

  onOpenUIGiveUpCurrentLevel(): void {
    Manager.UI.open(ResPath.UIGiveUpCurrentLevel, eLayer.Panel, eUITranstorm.Scale, true);
  }
}

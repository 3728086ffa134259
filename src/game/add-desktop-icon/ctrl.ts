import { Ctrl, Data, eLayer, Manager, ResPath, VO } from '../../frame';

export class AddDesktopIconVO extends VO {}

export class AddDesktopIconData extends Data<AddDesktopIconVO> {
  override NAME = 'AddDesktopIconData';
  override _vo = new AddDesktopIconVO();
}

/** Opens the offer to put the game on the desktop. */
export class AddDesktopIconCtrl extends Ctrl {
  static instance: AddDesktopIconCtrl;
  static data: AddDesktopIconData;

  constructor() {
    super();
    AddDesktopIconCtrl.instance = this;
    AddDesktopIconCtrl.data = new AddDesktopIconData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIOppoAddDesktopIcon, this.onOpenAddDesktopIcon);
  }

  onOpenAddDesktopIcon(): void {
    Manager.UI.open(ResPath.UIOppoAddDesktopIcon, eLayer.Default);
  }
}

import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';
import { closeOpened } from '../after-win/closeOpened';

export class UIHomeBtnVO extends VO {}

export class UIHomeBtnData extends Data<UIHomeBtnVO> {
  override NAME = 'UIHomeBtnData';
  override _vo = new UIHomeBtnVO();
}

/** Opens the way home that lies over the pages after a win. */
export class UIHomeBtnCtrl extends Ctrl {
  static instance: UIHomeBtnCtrl;
  static data: UIHomeBtnData;

  private opening: Promise<unknown> = Promise.resolve();

  constructor() {
    super();
    UIHomeBtnCtrl.instance = this;
    UIHomeBtnCtrl.data = new UIHomeBtnData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIHomeBtn, this.onOpenUIHomeBtn);
  }

  onOpenUIHomeBtn(): void {
    this.opening = Manager.UI.open(ResPath.UIHomeBtn, eLayer.PopPanel, eUITranstorm.None);
  }

  /** Takes the button away, also when it is still on its way: it would stay over the next level. */
  close(): Promise<void> {
    return closeOpened(ResPath.UIHomeBtn, this.opening);
  }
}

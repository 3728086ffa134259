import { Ctrl, Data, eLayer, Manager, ResPath, VO } from '../../frame';

export class UICurrencyVO extends VO {}

export class UICurrencyData extends Data<UICurrencyVO> {
  override NAME = 'UICurrencyData';
  override _vo = new UICurrencyVO();
}

/** Shows the balance over a panel that sells something. Whoever opened it closes it. */
export class UICurrencyCtrl extends Ctrl {
  static instance: UICurrencyCtrl;
  static data: UICurrencyData;

  constructor() {
    super();
    UICurrencyCtrl.instance = this;
    UICurrencyCtrl.data = new UICurrencyData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UICurrency, this.onOpenUICurrency);
  }

  onOpenUICurrency(): void {
    Manager.UI.open(ResPath.UICurrency, eLayer.PopPanel);
  }
}

import { Ctrl, Data, eLayer, Manager, ResPath, VO } from '../../frame';

export class PowerVO extends VO {}

export class PowerData extends Data<PowerVO> {
  override NAME = 'PowerData';
  override _vo = new PowerVO();
}

/** Opens the stamina bar over the levels. */
export class PowerCtrl extends Ctrl {
  static instance: PowerCtrl;
  static data: PowerData;

  constructor() {
    super();
    PowerCtrl.instance = this;
    PowerCtrl.data = new PowerData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UITTPower, this.onOpenPower);
  }

  onOpenPower(): void {
    Manager.UI.open(ResPath.UITTPower, eLayer.Default);
  }
}

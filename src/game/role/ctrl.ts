import { Cfg, type FansRoleRow, type TConfig } from '../../config';
import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIRoleVO extends VO {}

export class UIRoleData extends Data<UIRoleVO> {
  NAME = 'UIRoleData';
  _vo = new UIRoleVO();

  private groups: FansRoleRow[][] = [];

  init(): void {
    this.groups = [];
    for (const role of this.getConfig().getAll().values())
      (this.groups[role.displayType - 1] ??= []).push(role);
  }
  getConfig(): TConfig<FansRoleRow> {
    return Cfg.FansRole;
  }
  /** The roles group by group. */
  getConfigByType(): readonly FansRoleRow[][] {
    return this.groups;
  }
}

/** Opens the gallery of the fans. */
export class UIRoleCtrl extends Ctrl {
  static instance: UIRoleCtrl;
  static data: UIRoleData;

  constructor() {
    super();
    UIRoleCtrl.instance = this;
    UIRoleCtrl.data = new UIRoleData();
  }

  registerEventListener(): void {
    this.on(ResPath.UIRole, this.onOpenUIRole);
  }

  onOpenUIRole(): void {
    Manager.UI.open(ResPath.UIRole, eLayer.Default, eUITranstorm.Scale, true);
  }
}

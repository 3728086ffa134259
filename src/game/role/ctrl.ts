import { Cfg, type FansRoleRow, type TConfig } from '../../config';
import { Ctrl, Data, eLayer, eUITranstorm, Manager, ResPath, VO } from '../../frame';

export class UIRoleVO extends VO {}

export class UIRoleData extends Data<UIRoleVO> {
  override NAME = 'UIRoleData';
  override _vo = new UIRoleVO();

  getConfig(): TConfig<FansRoleRow> {
    return Cfg.FansRole;
  }
  /** The roles group by group. Their names may have come after the start. */
  getConfigByType(): readonly FansRoleRow[][] {
    const groups: FansRoleRow[][] = [];
    for (const role of this.getConfig().getAll().values()) (groups[role.displayType - 1] ??= []).push(role);
    return groups;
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

  override registerEventListener(): void {
    this.on(ResPath.UIRole, this.onOpenUIRole);
  }

  onOpenUIRole(): void {
    Manager.UI.open(ResPath.UIRole, eLayer.Default, eUITranstorm.Scale, true);
  }
}

import { Cfg, type FansRoleRow, type TConfig } from '../../config';
import { Data, eLayer, eUITranstorm, opens, ResPath, VO } from '../../frame';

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
export class UIRoleCtrl extends opens({
  path: ResPath.UIRole,
  layer: eLayer.Default,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UIRoleData,
}) {}

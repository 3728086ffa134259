import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the popup about the player's own figure. */
export class UIRoleInfoCtrl extends opens({
  path: ResPath.UIRoleInfo,
  layer: eLayer.PopPanel,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

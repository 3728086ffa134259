import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the invitation to follow the official account. */
export class UIFollowPanelCtrl extends opens({
  path: ResPath.UIFollowPanel,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

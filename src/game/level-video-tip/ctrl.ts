import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the offer of a clue to a player who is stuck. */
export class UILevelVideoTipCtrl extends opens({
  path: ResPath.UILevelVideoTip,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

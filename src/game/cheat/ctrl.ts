import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the panel of those who test the game. */
export class UICheatCtrl extends opens({
  path: ResPath.UICheatView,
  layer: eLayer.Max,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the panel that skips a level for coins. */
export class UISkipCtrl extends opens({
  path: ResPath.UISkipView,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

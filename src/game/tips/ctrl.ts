import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the panel with the hint of the level that is played. */
export class UITipsCtrl extends opens({
  path: ResPath.UITipsView,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the panel that gives coins for videos. */
export class UIAddKeyCtrl extends opens({
  path: ResPath.UIAddKey,
  layer: eLayer.PopPanel,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the question whether to leave the level. */
export class UIGiveUpCurrentLevelCtrl extends opens({
  path: ResPath.UIGiveUpCurrentLevel,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  showMask: true,
}) {}

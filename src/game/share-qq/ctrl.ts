import { eLayer, eUITranstorm, opens, ResPath } from '../../frame';

/** Opens the share for stamina that lies over the result on QQ. */
export class UIShareQqCtrl extends opens({
  path: ResPath.UIQQShare,
  layer: eLayer.Panel,
  effect: eUITranstorm.Scale,
  yieldsTo: 'closeUIResult',
}) {}

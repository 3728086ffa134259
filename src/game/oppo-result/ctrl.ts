import { eLayer, opens, ResPath } from '../../frame';

/** Opens the offer of stamina over the result, on hosts that make one to players who have little. */
export class UIOppoResultCtrl extends opens({
  path: ResPath.UIOppoResult,
  layer: eLayer.Common,
  yieldsTo: 'closeUIResult',
}) {}

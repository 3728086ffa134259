import { eLayer, opens, ResPath } from '../../frame';

/** Opens the floating button that leads to the official account. */
export class UIFollowCtrl extends opens({ path: ResPath.UIFollow, layer: eLayer.Default }) {}

import { eLayer, opens, ResPath } from '../../frame';

/** Opens the offer to put the game on the desktop. */
export class AddDesktopIconCtrl extends opens({
  path: ResPath.UIOppoAddDesktopIcon,
  layer: eLayer.Default,
}) {}

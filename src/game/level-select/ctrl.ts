import { eLayer, opens, ResPath } from '../../frame';

/** Opens the level select. */
export class UILevelSelectCtrl extends opens({ path: ResPath.UILevelSelectView, layer: eLayer.Common }) {}

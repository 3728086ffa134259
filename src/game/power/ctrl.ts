import { eLayer, opens, ResPath } from '../../frame';

/** Opens the stamina bar over the levels. */
export class PowerCtrl extends opens({ path: ResPath.UITTPower, layer: eLayer.Default }) {}

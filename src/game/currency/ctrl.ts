import { eLayer, opens, ResPath } from '../../frame';

/** Shows the balance over a panel that sells something. Whoever opened it closes it. */
export class UICurrencyCtrl extends opens({ path: ResPath.UICurrency, layer: eLayer.PopPanel }) {}

import { eLayer, opens, ResPath } from '../../frame';

/** Opens the way home that lies over the pages after a win. */
export class UIHomeBtnCtrl extends opens({ path: ResPath.UIHomeBtn, layer: eLayer.PopPanel }) {}

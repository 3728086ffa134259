import { PeepholeLevel } from '../../component/peephole';
import { component } from '../../engine';

/** A tea party of which four pieces are missing, guests among them. */
@component('kvorm_qev_level-30')
export class Level_30 extends PeepholeLevel {}

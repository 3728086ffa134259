import { PeepholeLevel } from '../../component/peephole';
import { component } from '../../engine';

/** Who flies the kite, who walks the dog, and where does the wind come from? */
@component('kvorm_qev_level-9')
export class Level_9 extends PeepholeLevel {}

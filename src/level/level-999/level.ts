import { TakeOffLevel } from '../../component/piece-level';
import { component } from '../../engine';

/** No present cheers him up: he has to get something off his mind. */
@component('kvorm_qev_level-999')
export class Level_999 extends TakeOffLevel {}

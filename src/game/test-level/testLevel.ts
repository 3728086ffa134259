import { DaubTemplate } from '../../component/daub-game';
import { component } from '../../engine';

/** Wins by itself: to see what follows a win. */
@component('kvorm_qev_level-20000')
export class TestLevel extends DaubTemplate {}

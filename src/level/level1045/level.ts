import { MarkLevel } from '../../component/mark-slot';
import { component } from '../../engine';

/** Four tents at night, and nobody to be seen. What stands before each of them tells who sleeps there. */
@component('kvorm_qev_level1045')
export class Level1045 extends MarkLevel {
  readonly states = [2, 4, 3, 1];
  readonly answers = [3, 2, 4, 1];
  protected readonly markPlace = { x: 0, y: -300 };
}

import { MarkLevel } from '../../component/mark-slot';
import { component } from '../../engine';

/** Four people have lost their faces. What happens to them tells which one is whose. */
@component('kvorm_qev_level1044')
export class Level1044 extends MarkLevel {
  readonly states = [2, 3, 4, 1];
  readonly answers = [3, 2, 1, 4];
  protected readonly markPlace = { x: 0, y: -485 };
}

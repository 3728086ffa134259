import { CircledLevel } from '../../component/detective';
import { component, type Node } from '../../engine';

/** Two men call a boy home. The third says nothing, and has his hair, his mole and his other mitten. */
@component('kvorm_qev_level-80')
export class Level_80 extends CircledLevel {
  protected readonly needed = 3;

  protected isRight(option: Node): boolean {
    return option.name === 'B';
  }
}

import { Jigsaw } from '../../component/picture-puzzle';
import { component, type Node, to, tween } from '../../engine';

/** It is dark, and something looks. Once the bulb is whole, there is light, and a party. */
@component('kvorm_qev_level-102')
export class Level_102 extends Jigsaw {
  /** The room in the light. */
  bgNode!: Node;

  protected override gameRight(): void {
    tween(this.bgNode, to(0.6, { opacity: 255 }, 'expoOut'));
    this.succeed({ start: 0.5, solved: 0.2, finished: 1 }, true);
  }
}

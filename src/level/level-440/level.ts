import { PullDown } from '../../component/loose-thread';
import { component, type Node } from '../../engine';

/** Somebody has wound herself into a long thread, and slept. */
@component('kvorm_qev_level-440')
export class Level_440 extends PullDown {
  girl0Node!: Node;
  girl1Node!: Node;

  protected onUndone(): void {
    for (const gone of [this.girl0Node, this.sp.node]) gone.active = false;
    this.girl1Node.active = true;
    this.gameBase.gameRight();
  }
}

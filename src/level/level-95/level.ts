import { Clipping } from '../../component/rubbing';
import { component, type Node } from '../../engine';

/** A proud lioness with a mane. Whoever shaves it off sees who she is. */
@component('kvorm_qev_level-95')
export class Level_95 extends Clipping {
  smileNode!: Node;
  cryNode!: Node;

  override gameRight(): void {
    this.smileNode.active = false;
    this.cryNode.active = true;
    super.gameRight();
  }
}

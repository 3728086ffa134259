import { isTap } from '../../component/gesture';
import { TakeOffLevel } from '../../component/piece-level';
import { remark } from '../../component/remark';
import { component, type Node } from '../../engine';

/** No present cheers him up: he has to get something off his mind. */
@component('kvorm_qev_level-999')
export class Level_999 extends TakeOffLevel {
  presents!: Node;
  /** What he says to a present. */
  sigh!: Node;

  override onLoad(): void {
    super.onLoad();
    this.presents.on('lift', (touch) => void (isTap(touch) || remark(this.sigh)), this);
  }
}

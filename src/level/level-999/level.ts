import { offerGoods } from '../../component/goods';
import { TakeOffLevel } from '../../component/piece-level';
import { component, type Node } from '../../engine';

/** No present cheers him up: he has to get something off his mind. */
@component('kvorm_qev_level-999')
export class Level_999 extends TakeOffLevel {
  presents!: Node;

  override onLoad(): void {
    super.onLoad();
    offerGoods(this.presents.children, this, { takes: (present) => this.decline(present), isUnmarked: true });
  }

  private decline(present: Node): boolean {
    if (present.overlaps(this.m3.children[0])) this.gameBase.shakeNode(this.m3);
    return false;
  }
}

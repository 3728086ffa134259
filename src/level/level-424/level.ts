import { Homes } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { takeAway } from '../../component/take-away';
import { component, type Node } from '../../engine';

/** The coat has to be so far from her. */
const FAR = 200;

/** An old lady is being robbed. No weapon is needed: only room to move. */
@component('kvorm_qev_level-424')
export class Level_424 extends LevelRules {
  clothesNode!: Node;
  girlNode!: Node;
  bgNode: Node[] = [];
  /** What one might drive him away with. */
  goodsNode!: Node;
  /** She wants no help. */
  proudNode!: Node;

  override start(): void {
    const { gameBase, clothesNode, girlNode } = this;
    this.watchBackground(this.bgNode);
    offerGoods(this.goodsNode.children, this, {
      takes: () => {
        remark(this.proudNode);
        return false;
      },
    });
    const home = new Homes([clothesNode]);
    takeAway(clothesNode, this, {
      from: girlNode,
      far: FAR,
      fade: 0.3,
      onFar: () => void (this.isWin = true),
      onDrop: () => home.send(clothesNode, 0.3),
      onGone: () => gameBase.gameRight(1.5),
    });
  }
}

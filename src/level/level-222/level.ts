import { Dialogue } from '../../component/dialogue';
import { Homes, makeDraggable, takeBy } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { BaseLevel } from '../../component/level-base';
import { remark } from '../../component/remark';
import { by, Component, component, type Node, to, tween } from '../../engine';

/** So far from her face the mask shows who she is. */
const OFF = 100;
/** At her feet, where it comes to lie. */
const GROUND = -420;

/** A charming stranger, with a mask that doesn't quite fit. */
@component('kvorm_qev_level-222')
export class Level_222 extends Component {
  /** He runs once he sees her face. */
  hero!: Node;
  /** What she says, and what he says to whoever carries him off. */
  dialogueNode: Node[] = [];
  /** The mask. */
  clothingNode!: Node;
  /** First the one who wears it, then what she has to offer. */
  goodsRootNode!: Node;

  private homes!: Homes;

  private get base(): BaseLevel {
    return this.get(BaseLevel);
  }

  override onLoad(): void {
    for (const bubble of this.dialogueNode) bubble.active = false;
    this.dialogueNode[0]?.get(Dialogue).init(() => {});
    const [her, ...goods] = this.goodsRootNode.children;
    this.homes = new Homes([this.clothingNode, this.hero]);
    // Carried off, he comes back to her: as long as she is a mouse, he can't help it.
    makeDraggable(this.hero, this, {
      when: () => !this.base.isWin,
      onDrop: () => {
        this.homes.send(this.hero, 0.6, 'sineInOut');
        remark(this.dialogueNode[1]);
      },
    });
    makeDraggable(this.clothingNode, this, {
      when: () => !this.base.isWin,
      onDrop: () => this.unmask(),
    });
    // Her own ears look out above it.
    takeBy(this.clothingNode, [her]);
    offerGoods(goods, this.base);
  }

  private unmask(): void {
    const { base, clothingNode } = this;
    if (clothingNode.distanceTo(this.goodsRootNode.children[0]) < OFF) {
      this.homes.send(clothingNode, 0.3);
      return;
    }
    base.gameState = 1;
    base.gameRight();
    for (const bubble of this.dialogueNode) bubble.active = false;
    tween(clothingNode, to(0.4, { y: Math.min(clothingNode.y, GROUND) }, 'quadIn'));
    tween(
      this.hero,
      by(0.12, { y: 50 }),
      by(0.12, { y: -50 }),
      to(0.1, { scaleX: 1 }),
      by(0.6, { x: -300 }, 'quadIn'),
    );
  }
}

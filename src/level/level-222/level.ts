import { Dialogue } from '../../component/dialogue';
import { follow, Homes } from '../../component/gesture';
import { BaseLevel } from '../../component/level-base';
import { by, Component, component, type Node, type Touch, to, tween } from '../../engine';

/** So far from her face the mask shows who she is. */
const OFF = 100;

/** A charming stranger, with a mask that doesn't quite fit. */
@component('kvorm_qev_level-222')
export class Level_222 extends Component {
  /** He runs once he sees her face. */
  hero!: Node;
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
    const goods = this.goodsRootNode.children;
    this.homes = new Homes([...goods, this.clothingNode]);
    for (const node of [...goods, this.clothingNode]) {
      node.on('move', this.touchMove, this);
      node.on('lift', this.touchEnd, this);
    }
  }

  private isIdle({ touches }: Touch): boolean {
    return touches.length > 1 || this.base.gameState !== 0;
  }

  private touchMove(touch: Touch): void {
    if (!this.isIdle(touch)) follow(touch.currentTarget, touch);
  }

  private touchEnd(touch: Touch): void {
    if (this.isIdle(touch)) return;
    const { base, clothingNode } = this;
    const held = touch.currentTarget;
    if (held === clothingNode) {
      if (clothingNode.distanceTo(this.goodsRootNode.children[0]) >= OFF) {
        base.gameState = 1;
        base.gameRight();
        tween(
          this.hero,
          by(0.12, { y: 50 }),
          by(0.12, { y: -50 }),
          to(0.1, { scaleX: 1 }),
          by(0.6, { x: -300 }, 'quadIn'),
        );
      } else this.homes.send(held, 0.3);
      return;
    }
    base.errorNode!.worldPosition = held.worldPosition;
    base.gameError();
    this.homes.send(held, 0.3, 'expoOut');
  }
}

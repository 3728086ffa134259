import { Homes, makeDraggable, swipeOf } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Touch } from '../../engine';
import { drop } from '../../sound';

/** So many pieces have to go. */
const ALL = 3;

/** Two pieces of junk food lie on the table. The third one is in his mouth: open wide! */
@component('kvorm_qev_level-428')
export class Level_428 extends LevelRules {
  goodsNode!: Node;
  trashNode!: Node;
  /** His face, where a finger pulls the chin down. */
  touchNode!: Node;
  /** He with his mouth shut, and open. */
  face0!: Node;
  face1!: Node;
  bgNode: Node[] = [];

  /** Pieces thrown away. */
  private times = 0;

  override start(): void {
    const { gameBase, touchNode } = this;
    this.watchBackground(this.bgNode);
    offerGoods(this.goodsNode.children, this, { takes: (piece) => this.throwAway(piece) });
    this.offerBin();
    gameBase.regTouchEvent(
      touchNode,
      () => gameBase.onClickSound(),
      null,
      (touch) => this.openMouth(touch),
    );
  }

  /** The bin may come to them, too, also to the one in his mouth. */
  private offerBin(): void {
    const { trashNode, goodsNode } = this;
    const homes = new Homes([trashNode]);
    makeDraggable(trashNode, this, {
      when: () => !this.isWin,
      onStart: () => this.onClickSound(),
      onDrop: () => {
        if (this.face0.active && trashNode.overlaps(this.touchNode)) this.takeOut();
        for (const piece of goodsNode.children) if (piece.active) this.throwAway(piece);
        homes.send(trashNode, 0.3);
      },
    });
  }

  private takeOut(): Node {
    this.face0.active = false;
    this.face1.active = true;
    const lollipop = this.goodsNode.children[2];
    lollipop.active = true;
    return lollipop;
  }

  private openMouth(touch: Touch): void {
    const isThrownAway = this.trashNode.holds(touch.location);
    const way = swipeOf(touch);
    // Down goes the chin, and to the right the stick in his mouth.
    if (!this.face0.active || (!isThrownAway && way !== 'down' && way !== 'right')) return;
    const lollipop = this.takeOut();
    // Whoever pulled at its stick had it in hand all the way.
    if (!isThrownAway) return;
    lollipop.position = this.goodsNode.toLocal(touch.location);
    this.throwAway(lollipop);
  }

  private throwAway(piece: Node): boolean {
    if (!piece.overlaps(this.trashNode)) return false;
    piece.active = false;
    audio.playEffect(drop);
    this.times++;
    if (this.times === ALL) {
      this.gameBase.gameRight(1);
    }
    return true;
  }
}

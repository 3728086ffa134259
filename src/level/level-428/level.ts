import { glide, Homes, makeDraggable, swipeOf } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { add, audio, component, type Node, type Point, subtract, type Touch } from '../../engine';
import { drop } from '../../sound';

/** So many pieces have to go. */
const ALL = 3;
/** So far a finger has to pull until his mouth opens. */
const PULLED = 16;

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
  /** Where the lollipop shows in his open mouth. */
  private mouth!: Point;

  override start(): void {
    const { gameBase, touchNode } = this;
    this.mouth = this.lollipop.position;
    this.watchBackground(this.bgNode);
    offerGoods(this.goodsNode.children, this, { takes: (piece) => this.throwAway(piece) });
    this.offerBin();
    gameBase.regTouchEvent(
      touchNode,
      () => gameBase.onClickSound(),
      (touch) => this.pull(touch),
      () => this.letGo(),
    );
  }

  private get lollipop(): Node {
    return this.goodsNode.children[2];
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

  private takeOut(): void {
    this.face0.active = false;
    this.face1.active = true;
    this.lollipop.active = true;
  }

  /** Down goes the chin, and to the right the stick in his mouth. Either way the finger has the lollipop. */
  private pull(touch: Touch): void {
    const way = swipeOf(touch, PULLED);
    if (this.face0.active && (way === 'down' || way === 'right')) this.takeOut();
    const { lollipop } = this;
    if (lollipop.active) lollipop.position = add(this.mouth, subtract(touch.location, touch.startLocation));
  }

  private letGo(): void {
    const { lollipop } = this;
    if (lollipop.active && !this.throwAway(lollipop)) glide(lollipop, this.mouth, 0.3);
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

import { swipeOf } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node } from '../../engine';
import { drop } from '../../sound';

/** So many pieces have to go. */
const ALL = 3;
/** The one in his mouth, by its place among them. */
const LOLLIPOP = 2;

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
    gameBase.regTouchEvent(
      touchNode,
      () => gameBase.onClickSound(),
      null,
      (touch) => void (swipeOf(touch) === 'down' && this.openMouth()),
    );
  }

  private openMouth(): void {
    if (!this.face0.active) return;
    this.face0.active = false;
    this.face1.active = true;
    this.goodsNode.children[LOLLIPOP].active = true;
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

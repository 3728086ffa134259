import { callScrolled, callTied } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { type ClipPlayer, component, type Node, type Picture, type Sprite, type Touch } from '../../engine';

/** How far the room can be pushed to the right. */
const ROOM_WIDTH = 538.883;
/** From here on the one who hides is seen. */
const FOUND = 200;

/** Behind the furniture there is nobody. The room goes on to the left, and so does an elephant. */
@component('kvorm_qev_level-103')
export class Level_103 extends SelfContained {
  /** The furniture: each piece can be moved, and each is the wrong idea. */
  goodsRootNode!: Node;
  bgRootNode!: Node;
  hider!: ClipPlayer;
  seeker!: Sprite;
  delighted!: Picture;

  override onLoad(): void {
    offerGoods(this.goodsRootNode.children, this);
    callScrolled(this.bgRootNode);
    callTied(this.bgRootNode, () => [[this.goodsRootNode, 1]]);
    this.bgRootNode.on('move', this.push, this);
  }

  override update(): void {
    if (this.isWin || this.goodsRootNode.x < FOUND) return;
    this.seeker.frame = this.delighted;
    this.hider.play();
    this.solve({ start: 0.4, solved: 0.2, finished: 2 }, true);
  }

  /** A quick push ends where the room does. */
  private push(touch: Touch): void {
    if (isMultiTouch(touch)) return;
    const x = Math.max(0, Math.min(ROOM_WIDTH, this.bgRootNode.x + touch.delta.x));
    this.bgRootNode.x = x;
    this.goodsRootNode.x = x;
  }
}

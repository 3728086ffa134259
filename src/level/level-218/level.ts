import { isTap } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { call, component, type Figure, type Node, type Sprite, to, tween } from '../../engine';

/** Pushed beyond the one, the sideboard rolls on by itself to the other. */
const [FAR_ENOUGH, ASIDE] = [69, 138];

/** A plug is lonely. The one for him is behind the sideboard. */
@component('kvorm_qev_level-218')
export class Level_218 extends LevelBase {
  /** The sideboard with all that stands on it. */
  touchNode!: Node;
  plug!: Node;
  emojiNodes: Node[] = [];
  /** The faces in them. */
  emojiSps: Sprite[] = [];
  loveDragon: Figure[] = [];

  override start(): void {
    // He can't get past it on his own.
    this.plug.on('lift', (touch) => !isTap(touch) && this.isGame && this.shakeNode(this.touchNode), this);
    this.regTouchEvent(
      this.touchNode,
      null,
      ({ delta }) => this.push(delta.x),
      // Whoever only taps takes what stands there for the answer.
      (touch) => isTap(touch) && this.showWrong(touch),
    );
  }

  private push(way: number): void {
    if (!this.isGame) return;
    const { touchNode } = this;
    touchNode.x = Math.max(0, touchNode.x + way);
    if (touchNode.x <= FAR_ENOUGH) return;
    this.isWin = true;
    touchNode.offOwner(this);
    tween(
      touchNode,
      to(0.3, { x: ASIDE }),
      call(() => this.meet()),
    );
  }

  private meet(): void {
    this.playLikeAnimSound();
    for (const { node } of this.loveDragon) node.active = true;
    for (const emoji of this.emojiNodes) emoji.active = true;
    for (const { node } of this.emojiSps) {
      node.scale = 0;
      tween(node, to(0.5, { scale: 1 }, 'backOut'));
    }
    this.gameRight(1);
  }
}

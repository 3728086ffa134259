import { isTap } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { call, component, type Figure, type Node, type Sprite, type Touch, to, tween } from '../../engine';

/** Pushed so far, or let go where the socket peeps out, the sideboard rolls on by itself; and so far it goes. */
const [FAR_ENOUGH, PEEPS, ASIDE] = [69, 35, 138];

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

  private hasMoved = false;

  override start(): void {
    this.plug.on('lift', (touch) => !isTap(touch) && this.isGame && this.send(touch), this);
    this.regTouchEvent(
      this.touchNode,
      () => {
        this.hasMoved = false;
      },
      ({ delta }) => this.push(delta.x),
      (touch) => this.letGo(touch),
    );
  }

  /** He falls for nobody on the sideboard, and can't get past it on his own. */
  private send(touch: Touch): void {
    if (this.isOnThing(touch)) this.showWrong(touch);
    else this.shakeNode(this.touchNode);
  }

  private isOnThing({ location }: Touch): boolean {
    return this.touchNode.children.slice(1).some((thing) => thing.holds(location));
  }

  private push(way: number): void {
    if (!this.isGame) return;
    const { touchNode } = this;
    this.hasMoved = true;
    touchNode.x = Math.max(0, touchNode.x + way);
    if (touchNode.x > FAR_ENOUGH) this.roll();
  }

  private roll(): void {
    const { touchNode } = this;
    touchNode.offOwner(this);
    tween(
      touchNode,
      to(0.3, { x: ASIDE }),
      call(() => this.meet()),
    );
  }

  /** Whoever only taps takes something on the sideboard for the answer. */
  private letGo(touch: Touch): void {
    if (!this.hasMoved && this.isOnThing(touch)) this.showWrong(touch);
    else if (this.touchNode.x > PEEPS) this.roll();
    this.hasMoved = false;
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

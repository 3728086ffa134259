/*
 * Lets the player drag a loose neon tube to its gap while a finger shows the way. The first move
 * ends the guidance. A lift over the gap locks the level, slides the tube in, plays the flicker
 * and then the steady light, and only then reports the win.
 */
import { follow } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  type Figure,
  forever,
  hide,
  type Node,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Where the guiding finger shows the way. */
const [FROM, TO] = [
  { x: -125.5, y: -293.55 },
  { x: -125.5, y: -166.024 },
];

/** A neon sign has lost a tube. */
@component('kvorm_qev_level-182')
export class Level_182 extends SelfContained {
  /** The loose tube, and its place. */
  moveNode!: Node;
  meBottomNode!: Node;
  /** Flickers with "b" and shines with "c". */
  lampDragonBones!: Figure;
  fingerNode!: Node;
  sparkSound!: Sound;

  override onLoad(): void {
    this.moveNode.on('move', this.onTouchMove, this);
    this.moveNode.on('lift', this.onTouchEnd, this);
    this.guide();
  }

  private guide(): void {
    this.fingerNode.put({ active: true, ...FROM });
    // One round takes 1.8 seconds: shrink as if pressing, travel up, grow as if letting go, travel
    // back.
    tween(
      this.fingerNode,
      forever<Node>(to(0.2, { scale: 0.9 }), to(0.7, TO), to(0.2, { scale: 1 }), to(0.7, FROM)),
    );
  }

  private onTouchMove(touch: Touch): void {
    if (touch.touches.length > 1 || this.isWin) return;
    follow(this.moveNode, touch);
    // The loop has no end of its own, so it is stopped here as well as hidden.
    stopAll(this.fingerNode);
    this.fingerNode.active = false;
  }

  private onTouchEnd(touch: Touch): void {
    this.onBtnSound();
    if (touch.touches.length > 1 || this.isWin) return;
    this.onClickSound();
    const { moveNode, meBottomNode } = this;
    // A miss leaves the tube where it was let go, ready to be dragged again.
    if (!moveNode.overlaps(meBottomNode)) return;
    // Set before the flight, so that touches during its 0.3 seconds can't move the tube or start a
    // second win.
    this.isWin = true;
    tween(
      moveNode,
      to(0.3, meBottomNode.position),
      hide(),
      call(() => this.light()),
    );
  }

  private light(): void {
    const { lampDragonBones: lamp } = this;
    this.meBottomNode.active = false;
    audio.playEffect(this.sparkSound);
    lamp.play('b', 1);
    // Waits for the flicker to finish. The handler removes itself before it starts the steady
    // light, so the win can't be reported again by a later completion.
    lamp.onComplete = () => {
      lamp.onComplete = null;
      lamp.play('c', 0);
      this.gameRight();
    };
  }

  gameRight(): void {
    this.succeed({ start: 1.2, solved: 0.2, finished: 1 });
  }
}

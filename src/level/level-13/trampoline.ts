import type { Collider } from '../../engine';
import {
  Component,
  component,
  type Node,
  type Sprite,
  sequence,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';
import { type Contact, RigidBody } from '../../engine/physics';

/** How hard it throws. */
const PUSH = 300;
/** Seconds in which its cloth gives, and comes back. */
const GIVES = 0.1;
/** What stays of a strip at each end. */
const END = 20;

/** Whatever lands on it is thrown off at a right angle. */
@component('kvorm_qev_Bed')
export class Bed extends Component {
  sprite!: Sprite;
  private scaleX = 1;

  override start(): void {
    this.scaleX = this.sprite.node.scaleX;
  }

  onBeginContact({ normal }: Contact, _own: Collider, { node }: Collider): void {
    const cloth = this.sprite.node;
    const lean = cloth.angle < 0 ? cloth.scaleX : 1;
    const body = node.get(RigidBody);
    body.linearVelocity = { x: 0, y: 0 };
    body.applyLinearImpulse({ x: PUSH * normal.x * lean, y: PUSH * normal.y });
    stopAll(cloth);
    cloth.put({ scaleX: this.scaleX, scaleY: 1 });
    tween(
      cloth,
      sequence<Node>(
        to(GIVES, { scaleX: this.scaleX * 1.2, scaleY: 1.2 }),
        to(GIVES, { scaleX: this.scaleX, scaleY: 1 }),
      ),
    );
  }
}

/** A strip along which a trampoline is pushed up and down. */
@component('kvorm_qev_BedComponent')
export class BedComponent extends Component {
  bedNode!: Node;

  override onLoad(): void {
    this.node.on('move', this.onMove, this);
  }

  private onMove({ delta }: Touch): void {
    const most = this.node.height / 2 - END;
    this.bedNode.y = Math.max(-most, Math.min(most, this.bedNode.y + delta.y));
  }
}

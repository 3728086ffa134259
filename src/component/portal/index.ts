import { type Collider, Component, component, type Node } from '../../engine';
import { type Contact, RigidBody } from '../../engine/physics';

/** Seconds for which a body that has come through can't go back. */
const LOCKED = 0.5;

/** A body that enters leaves at the connected portal, as fast as it came. */
@component('Portal')
export class Portal extends Component {
  connect: Portal | null = null;
  /** Shown where a body goes through. */
  effNode: Node | null = null;

  private readonly arrived = new Set<Node>();

  onBeginContact(_contact: Contact, _own: Collider, other: Collider): void {
    const traveller = other.node;
    const { connect } = this;
    if (!connect || this.arrived.has(traveller) || !traveller.getComponent(RigidBody)) return;
    connect.arrived.add(traveller);
    connect.scheduleOnce(() => connect.arrived.delete(traveller), LOCKED);
    traveller.worldPosition = connect.node.worldPosition;
    if (this.effNode) this.effNode.active = true;
  }
}

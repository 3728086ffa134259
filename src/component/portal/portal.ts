import { type Collider, Component, component, type Node } from '../../engine';
import { type Contact, LineCollider, RigidBody } from '../../engine/physics';

/** Seconds for which a body that has come through can't go back. */
const LOCKED = 0.5;

/** A body that enters leaves at the connected portal, as fast as it came. Drawn lines stay where they are. */
@component('Portal')
export class Portal extends Component {
  /** Where it leads. The way back is there, too, unless that one leads elsewhere. */
  connect: Portal | null = null;
  /** Shown where a body goes through. */
  effNode: Node | null = null;
  /** Hears who comes through. */
  onTransfer: (traveller: Node) => void = () => {};

  private readonly arrived = new Set<Node>();

  override onLoad(): void {
    if (this.connect) this.connect.connect ??= this;
  }

  onBeginContact(_contact: Contact, _own: Collider, other: Collider): void {
    const traveller = other.node;
    const { connect } = this;
    const isFree = traveller.getComponent(RigidBody)?.type === 'dynamic' && !(other instanceof LineCollider);
    if (!connect || !isFree || this.arrived.has(traveller)) return;
    connect.arrived.add(traveller);
    connect.scheduleOnce(() => connect.arrived.delete(traveller), LOCKED);
    traveller.worldPosition = connect.node.worldPosition;
    if (this.effNode) this.effNode.active = true;
    this.onTransfer(traveller);
  }
}

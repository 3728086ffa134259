import {
  audio,
  type Collider,
  Component,
  component,
  contains,
  intersects,
  type Node,
  type Sound,
} from '../../engine';

/** What can be packed is of this group. */
export const TOY = 'toy';

const RED = '#ff0000';
const WHITE = '#ffffff';

/**
 * Marks a thing that has to lie in a place without touching others: red while it touches something there.
 * `node.bag.bs` is "y" while it touches, and "n" once it lies inside, free of all others.
 */
@component('kvorm_collision')
export class CollisionMarker extends Component {
  /** Where the thing has to lie. */
  rootNode!: Node;
  kvorm_qev_jump: Sound | null = null;

  onCollisionEnter(): void {
    this.node.bag.bs = 'y';
    audio.playEffect(this.kvorm_qev_jump);
  }

  onCollisionStay(other: Collider): void {
    if (!intersects(this.node.worldBox(), this.rootNode.worldBox())) return;
    this.node.bag.bs = 'y';
    this.paint(other.node, RED);
  }

  onCollisionExit(other: Collider): void {
    this.paint(other.node, WHITE);
    this.release(this.node);
    if (other.node.group === TOY) this.release(other.node);
  }

  private release(thing: Node): void {
    if (contains(this.rootNode.worldBox(), thing.worldBox())) thing.bag.bs = 'n';
  }

  /** An edge shows it too: "o1" and "o2" stand beside the two halves of its picture. */
  private paint({ name, parent }: Node, color: string): void {
    this.node.color = color;
    if (name !== 'o1' && name !== 'o2') return;
    for (const half of parent?.children.slice(1, 3) ?? []) half.color = color;
  }
}

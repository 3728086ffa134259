import type { Node } from './node';

/** Nodes that rest outside the scene until they are needed again, with all their state. */
export class NodePool {
  private resting: Node[] = [];

  get size(): number {
    return this.living().length;
  }

  /** Takes the node out of the scene. Its tweens are the caller's to stop. */
  put(node: Node): void {
    if (!node.isValid || this.resting.includes(node)) return;
    node.removeFromParent();
    this.resting.push(node);
  }

  /** The node that was put in last, or null. */
  get(): Node | null {
    this.living();
    return this.resting.pop() ?? null;
  }

  clear(): void {
    for (const node of this.resting) node.destroy();
    this.resting = [];
  }

  private living(): Node[] {
    this.resting = this.resting.filter((node) => node.isValid);
    return this.resting;
  }
}

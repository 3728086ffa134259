import type { Node } from './node';

/** What changed on a node, as bits that add up. */
export const Change = {
  /** Position, angle or scale. */
  Place: 1,
  /** Width, height or anchor. */
  Size: 2,
  /** Colour, opacity, or what a component shows. */
  Look: 4,
  /** The list of children, or their order. */
  Children: 8,
  Active: 16,
  ZIndex: 32,
} as const;

let changed: Node[] = [];

/** The nodes that changed since the painter last looked. Nothing is noted while nobody paints. */
export const changes = {
  noted: false,
  /** Grows with all that changes to the eye, and with each motion that begins. */
  count: 0,
  note(node: Node, what: number): void {
    if (node.unpainted === 0) changed.push(node);
    node.unpainted |= what;
  },
  /** Hands over the changed nodes; each has what changed in `unpainted`, to be set back to 0 by the taker. */
  take(): Node[] {
    const taken = changed;
    changed = [];
    return taken;
  },
};

/** Marks a field of a component as part of its look: writing it shows at once. */
export function seen(prototype: { node: Node }, key: string): void {
  const kept = Symbol(key);
  Object.defineProperty(prototype, key, {
    get(this: Record<symbol, unknown>) {
      return this[kept];
    },
    set(this: Record<symbol, unknown> & { node?: Node }, value: unknown) {
      if (value === this[kept]) return;
      this[kept] = value;
      this.node?.changed(Change.Look);
    },
  });
}

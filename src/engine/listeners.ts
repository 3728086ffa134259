/** One listener: what to call, and on whose behalf. The same (kind, handler, owner) counts once. */
interface Listener {
  handler: (...args: any[]) => void;
  owner: object | null;
  once: boolean;
  dropped: boolean;
}

/** Whoever can die: its listeners die with it. */
export function isDead(owner: object | null): boolean {
  return owner !== null && (owner as { isValid?: boolean }).isValid === false;
}

/**
 * Listeners by kind, called in the order of their registration.
 * A call walks the listeners as they stood when it began and skips those dropped meanwhile.
 */
export class Listeners {
  private readonly byKind = new Map<string, Listener[]>();
  /** Most of what dies has never listened. */
  private readonly owners = new WeakSet<object>();

  get isEmpty(): boolean {
    return this.byKind.size === 0;
  }

  get count(): number {
    let count = 0;
    for (const list of this.byKind.values()) count += list.length;
    return count;
  }

  has(kind: string): boolean {
    return this.byKind.has(kind);
  }

  add(kind: string, handler: (...args: any[]) => void, owner: object | null, once = false): void {
    if (isDead(owner)) return;
    if (owner) this.owners.add(owner);
    const list = this.byKind.get(kind) ?? [];
    if (list.some((entry) => entry.handler === handler && entry.owner === owner)) return;
    this.byKind.set(kind, [...list, { handler, owner, once, dropped: false }]);
  }

  /** Drops what fits: a missing handler or owner fits all. */
  drop(kind: string | null, handler?: ((...args: any[]) => void) | null, owner?: object | null): void {
    if (owner && !this.owners.has(owner)) return;
    for (const [name, list] of this.byKind) {
      if (kind !== null && name !== kind) continue;
      const kept = list.filter((entry) => {
        const fits = (!handler || entry.handler === handler) && (owner == null || entry.owner === owner);
        if (fits) entry.dropped = true;
        return !fits;
      });
      if (kept.length > 0) this.byKind.set(name, kept);
      else this.byKind.delete(name);
    }
  }

  /** Calls every listener of a kind; `guard` runs each call, so that one error doesn't stop the others. */
  call(kind: string, args: any[], guard: (call: () => void, owner: object | null) => void): void {
    const list = this.byKind.get(kind);
    if (!list) return;
    for (const entry of list) {
      if (entry.dropped || isDead(entry.owner)) continue;
      if (entry.once) this.drop(kind, entry.handler, entry.owner);
      guard(() => entry.handler.apply(entry.owner, args), entry.owner);
    }
  }
}

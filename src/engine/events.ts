import { guarded } from './errors';
import { Listeners } from './listeners';

declare global {
  /**
   * All that can be said, and what comes with it. Each room adds its own in an `events.ts`, or beside the rules
   * that speak: there one reads who says what.
   */
  interface GameEvents {
    /** A scene, a screen or what it needs could not be loaded. */
    'not-loaded': [path: string];
    /** Somebody waits in vain for one of the game's files. */
    'got-lost': [what: string];
    /** There is no room for what has to outlive the page. */
    'not-saved': [];
  }
}

export type EventName = keyof GameEvents;
export type EventArguments<E extends EventName> = Extract<GameEvents[E], unknown[]>;
export type EventHandler<E extends EventName> = (...args: EventArguments<E>) => unknown;

const listeners = new Listeners();
const watchers = new Set<(name: EventName, args: unknown[]) => void>();

/** The global event target. An emit returns when every listener has run. */
export const events = {
  on<E extends EventName>(name: E, handler: EventHandler<E>, owner: object | null = null): void {
    listeners.add(name, handler, owner);
  },
  once<E extends EventName>(name: E, handler: EventHandler<E>, owner: object | null = null): void {
    listeners.add(name, handler, owner, true);
  },
  off<E extends EventName>(name: E, handler?: EventHandler<E> | null, owner?: object | null): void {
    listeners.drop(name, handler, owner);
  },
  /** Drops everything that one owner listens to. */
  offOwner(owner: object): void {
    listeners.drop(null, null, owner);
  },
  emit<E extends EventName>(name: E, ...args: EventArguments<E>): void {
    for (const watcher of watchers) watcher(name, args);
    listeners.call(name, args, (call, owner) => guarded(call, `event "${name}"`, owner));
  },
  has(name: EventName): boolean {
    return listeners.has(name);
  },
  get listenerCount(): number {
    return listeners.count;
  },
  /** Hears every event before its listeners do: for logs and tests. Returns the way to stop. */
  watch(watcher: (name: EventName, args: unknown[]) => void): () => void {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },
  /** Forgets all listeners: for tests. */
  clear(): void {
    listeners.drop(null);
  },
};

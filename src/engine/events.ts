import { guarded } from './errors';
import { Listeners } from './listeners';

type Handler = (...args: any[]) => void;

const listeners = new Listeners();
const watchers = new Set<(name: string, args: unknown[]) => void>();

/** The global event target: any text is a name, and an emit returns when every listener has run. */
export const events = {
  on(name: string, handler: Handler, owner: object | null = null): void {
    listeners.add(name, handler, owner);
  },
  once(name: string, handler: Handler, owner: object | null = null): void {
    listeners.add(name, handler, owner, true);
  },
  off(name: string, handler?: Handler | null, owner?: object | null): void {
    listeners.drop(name, handler, owner);
  },
  /** Drops everything that one owner listens to. */
  offOwner(owner: object): void {
    listeners.drop(null, null, owner);
  },
  emit(name: string, ...args: unknown[]): void {
    for (const watcher of watchers) watcher(name, args);
    listeners.call(name, args, (call, owner) => guarded(call, `event "${name}"`, owner));
  },
  has(name: string): boolean {
    return listeners.has(name);
  },
  get listenerCount(): number {
    return listeners.count;
  },
  /** Hears every event before its listeners do: for logs and tests. Returns the way to stop. */
  watch(watcher: (name: string, args: unknown[]) => void): () => void {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },
  /** Forgets all listeners: for tests. */
  clear(): void {
    listeners.drop(null);
  },
};

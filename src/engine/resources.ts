import { events } from './events';
import { host } from './host';

/** What can be loaded by its path. */
export type ResourceKind =
  'scene' | 'prefab' | 'picture' | 'atlas' | 'sound' | 'json' | 'font' | 'figure' | 'clip';

/** Tells how to get what a path names, or nothing when it names nothing. */
type Finder = (path: string) => (() => unknown) | null | undefined;

/** Milliseconds until somebody who waits hears that nothing comes. */
const SILENCE = 6000;
/** Milliseconds until what got lost is asked for again. */
const PAUSE = 1000;

const finders = new Map<ResourceKind, Finder[]>();
const folders = new Map<ResourceKind, ((path: string) => string[])[]>();
const loaded = new Map<string, Promise<unknown>>();

const keyOf = (kind: ResourceKind, path: string) => `${kind}:${path}`;

/** Loads by kind and path, without an ending. Whoever holds something registers how it is found. */
export const resources = {
  provide(kind: ResourceKind, finder: Finder, listFolder?: (path: string) => string[]): void {
    finders.set(kind, [...(finders.get(kind) ?? []), finder]);
    if (listFolder) folders.set(kind, [...(folders.get(kind) ?? []), listFolder]);
  },

  has(kind: ResourceKind, path: string): boolean {
    return (finders.get(kind) ?? []).some((finder) => finder(path));
  },

  /** Answers once, never in the same call. Calls for one path share one load; a failed path may be asked again. */
  load<T>(kind: ResourceKind, path: string): Promise<T> {
    const key = keyOf(kind, path);
    const known = loaded.get(key);
    if (known) return known as Promise<T>;
    const loading = Promise.resolve().then(() => {
      for (const finder of finders.get(kind) ?? []) {
        const get = finder(path);
        if (get) return get();
      }
      throw new Error(`There is no ${kind} "${path}".`);
    });
    loaded.set(key, loading);
    loading.catch(() => loaded.delete(key));
    return loading as Promise<T>;
  },

  /** Everything of a kind in a folder, in the order of the names. */
  loadFolder<T>(kind: ResourceKind, path: string): Promise<T[]> {
    const paths = (folders.get(kind) ?? []).flatMap((list) => list(path));
    return Promise.all(paths.map((each) => resources.load<T>(kind, each)));
  },

  release(kind: ResourceKind, path: string): void {
    loaded.delete(keyOf(kind, path));
  },
};

/** Loads what somebody waits for. Some seconds of silence are a failure, too: it may still come for who asks again. */
export async function loadSoon<T>(kind: ResourceKind, path: string): Promise<T> {
  const silence = new Promise<never>((_, fail) => {
    host.setTimeout(() => fail(new Error(`"${path}" is silent.`)), SILENCE);
  });
  try {
    return await Promise.race([resources.load<T>(kind, path), silence]);
  } catch (error) {
    if (resources.has(kind, path)) events.emit('got-lost', path);
    throw error;
  }
}

/**
 * Loads what the player can't go on without: it is asked for until it comes, as long as it is wanted. Tells once when it is
 * missed.
 */
export async function loadWanted<T>(
  kind: ResourceKind,
  path: string,
  isWanted: () => boolean,
  tell: () => void,
): Promise<T> {
  for (let miss = tell; ; miss = () => {}) {
    try {
      return await loadSoon<T>(kind, path);
    } catch (error) {
      miss();
      if (!resources.has(kind, path)) throw error;
      await new Promise<void>((resolve) => void host.setTimeout(resolve, PAUSE));
      if (!isWanted()) throw error;
    }
  }
}

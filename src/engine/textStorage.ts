import { events } from './events';
import { host } from './host';

/** Text by key. */
export interface TextStorage {
  get(key: string): string | null;
  /** Tells whether there was room. */
  set(key: string, text: string): boolean;
  remove(key: string): void;
  clear(): void;
  /** What all pages had before a text of this one that waits for room, once another page has written there. */
  readBefore(key: string): string | null;
  /** Whether all that was written is still there when the page comes anew. */
  isKept(): boolean;
}

/** Where the texts lie, for all pages of the game. Whatever it is asked for may fail. */
export type TextShelf = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** What this page has written, what it replaces, and what this page has left on the shelf. */
interface Written {
  text: string;
  before: string | null;
  present: string | null;
}
const isIn = ({ text, present }: Written): boolean => text === present;

/**
 * Keeps texts on a shelf. What is written in one go is kept together or not at all, so that nobody pays for what is
 * forgotten. Where there is no room, it is told; this page goes on with its own texts, and each further one tries to
 * bring all of them in.
 */
export function textStorage(open: () => TextShelf): TextStorage {
  /** What belongs together or waits for room; the latest is last. */
  const written = new Map<string, Written>();

  const attempt = <T>(use: (shelf: TextShelf) => T, otherwise: T): T => {
    try {
      return use(open());
    } catch {
      return otherwise;
    }
  };
  const find = (key: string) => attempt((shelf) => shelf.getItem(key), null);

  /** Puts a text on the shelf, unless another page has written there since. */
  const put = (shelf: TextShelf, key: string, own: Written, text: string | null): void => {
    if (text === own.present || shelf.getItem(key) !== own.present) return;
    if (text === null) shelf.removeItem(key);
    else shelf.setItem(key, text);
    own.present = text;
  };
  const keep = (): boolean => {
    const all = [...written];
    const isKept = attempt((shelf) => {
      for (const [key, own] of all) put(shelf, key, own, own.text);
      return true;
    }, false);
    if (!isKept) {
      for (const [key, own] of all.reverse()) attempt((shelf) => put(shelf, key, own, own.before), undefined);
      events.emit('not-saved');
    }
    host.setTimeout(settle, 0);
    return isKept;
  };
  const settle = () => {
    for (const [key, own] of written) if (isIn(own)) written.delete(key);
  };

  return {
    get(key) {
      const text = find(key);
      const own = written.get(key);
      return own?.present === text ? own.text : text;
    },
    set(key, text) {
      const present = find(key);
      const own = written.get(key);
      written.delete(key);
      written.set(key, { text, present, before: own?.present === present ? own.before : present });
      return keep();
    },
    remove(key) {
      written.delete(key);
      attempt((shelf) => shelf.removeItem(key), undefined);
    },
    clear() {
      written.clear();
      attempt((shelf) => shelf.clear(), undefined);
    },
    readBefore(key) {
      const own = written.get(key);
      return own && !isIn(own) && own.present !== find(key) ? (own.before ?? '') : null;
    },
    isKept() {
      const areIn = () => [...written.values()].every(isIn);
      return areIn() || (keep() && areIn());
    },
  };
}

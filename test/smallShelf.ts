import type { TextShelf } from '../src/engine';

/** A shelf with so much room, in signs. What doesn't fit is refused, as browsers do it. */
export class SmallShelf implements TextShelf {
  readonly texts = new Map<string, string>();

  constructor(public room = Number.POSITIVE_INFINITY) {}

  get size(): number {
    return [...this.texts].reduce((sum, [key, text]) => sum + key.length + text.length, 0);
  }

  getItem = (key: string): string | null => this.texts.get(key) ?? null;
  setItem(key: string, text: string): void {
    const present = this.texts.get(key);
    const growth = text.length - (present === undefined ? -key.length : present.length);
    if (growth > 0 && this.size + growth > this.room) throw new Error('QuotaExceededError');
    this.texts.set(key, text);
  }
  removeItem = (key: string): void => void this.texts.delete(key);
  clear = (): void => this.texts.clear();
}

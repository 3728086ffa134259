import { EventSystem } from '../eventSystem';

/**
 * Opens one screen. It listens for the screen's path, stores what the event carries in its record and opens
 * the view. Each controller keeps two statics: `instance`, itself, and `data`, its record.
 */
export class Ctrl extends EventSystem {
  constructor() {
    super();
    this.registerEventListener();
  }

  /** Runs before the fields of a subclass are set: it may listen, and nothing else. */
  registerEventListener(): void {}
}

/** A player in a browser page: sees the game's nodes by their names and touches them as a finger would. */
export class Player {
  /** Takes a page before the game is opened in it. */
  static async on(page) {
    await page.addInitScript(openEyes);
    return new Player(page);
  }

  constructor(page) {
    this.page = page;
  }

  /** Waits until a node is on show and rests; tells its middle. `path` is a name, or several, each below the last. */
  async find(path) {
    const found = await this.page.waitForFunction((path) => window.eyes.placeOf(path), path);
    return found.jsonValue();
  }

  /** Waits until a node is gone. */
  async miss(path) {
    await this.page.waitForFunction((path) => window.eyes.find(path) === null, path);
  }

  async tap(path) {
    const { x, y } = await this.find(path);
    await this.page.mouse.click(x, y, { delay: 50 });
  }

  async drag(path, target) {
    const [from, to] = [await this.find(path), await this.find(target)];
    const { mouse } = this.page;
    await mouse.move(from.x, from.y);
    await mouse.down();
    await mouse.move(to.x, to.y, { steps: 10 });
    await mouse.up();
  }

  /** Waits until a label shows a whole text: some are typed sign by sign. */
  async read(path, text) {
    await this.page.waitForFunction(([path, text]) => window.eyes.shows(path, text), [path, text]);
  }

  /** The errors that the page has logged or left to the browser. */
  faults() {
    return this.page.evaluate(() => window.eyes.faults);
  }

  /** Resolves when the screen shows everything with its pictures and letters. */
  settled() {
    return this.page.evaluate(() => window.play.painter.settled());
  }
}

/** Runs in the page. */
function openEyes() {
  const named = (node, name) => {
    if (!node.activeInHierarchy) return null;
    if (node.name === name) return node;
    return node.children.reduce((found, child) => found ?? named(child, name), null);
  };
  const find = (path) =>
    path.split('/').reduce((node, name) => node && named(node, name), window.play?.engine.scene);
  const labelAt = (path) => find(path)?.components.find((component) => 'fontSize' in component);
  /** Where nodes were seen last, and in how many frames on end. */
  const seen = {};

  // Not every browser tells its driver what a page logs.
  const faults = [];
  const { error } = console;
  console.error = (...parts) => {
    faults.push(parts.join(' '));
    error.apply(console, parts);
  };
  addEventListener('error', ({ message }) => faults.push(message));
  addEventListener('unhandledrejection', ({ reason }) => faults.push(String(reason)));

  window.eyes = {
    find,
    faults,
    /** The middle of a node in the window, asked frame by frame; nothing until it has rested for a few and hears a finger. */
    placeOf(path) {
      const node = find(path);
      if (!node || find('shield') || document.querySelector('#greeting:not(.gone)')) return null;
      const { left, bottom, width } = document.querySelector('canvas').getBoundingClientRect();
      const scale = width / window.play.engine.scene.child('Canvas').width;
      const box = node.worldBox();
      const x = Math.round(left + (box.x + box.width / 2) * scale);
      const y = Math.round(bottom - (box.y + box.height / 2) * scale);
      const place = `${x} ${y}`;
      seen[path] = { place, frames: seen[path]?.place === place ? seen[path].frames + 1 : 1 };
      return box.width > 0 && seen[path].frames > 3 ? { x, y } : null;
    },
    /** A component by its registered name, on a node or on the nearest one above it. */
    component(path, name) {
      let node = find(path);
      while (node && !node.getComponent(name)) node = node.parent;
      return node?.getComponent(name);
    },
    textOf: (path) => labelAt(path)?.string,
    shows(path, text) {
      const { string, lines = [] } = labelAt(path) ?? {};
      const signs = (parts) => parts.join('').replaceAll(' ', '');
      return string === text && (typeof lines[0] !== 'string' || signs(lines) === signs([text]));
    },
  };
}

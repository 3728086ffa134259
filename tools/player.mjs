/** A player in a browser page: sees the game's nodes by name and touches them as a finger would. */
export class Player {
  constructor(page) {
    this.page = page;
  }

  /** Waits until a node of this name is on the screen, and tells its middle in the page's own pixels. */
  async find(name, timeout = 30_000) {
    const found = await this.page.waitForFunction(placeOf, name, { timeout });
    return found.jsonValue();
  }

  async tap(name) {
    const { x, y } = await this.find(name);
    await this.page.mouse.click(x, y, { delay: 50 });
  }

  /** Resolves when the screen shows everything with its pictures and letters. */
  settled() {
    return this.page.evaluate(() => window.play.painter.settled());
  }
}

/** Runs in the page. */
function placeOf(name) {
  const scene = window.play?.engine.scene;
  const search = (node) =>
    node.active ? (node.name === name ? node : node.children.map(search).find(Boolean)) : null;
  const node = scene && search(scene);
  if (!node) return null;
  const { width, height } = scene.child('Canvas');
  const canvas = document.querySelector('canvas').getBoundingClientRect();
  const { x, y } = node.toWorld({
    x: (0.5 - node.anchorX) * node.width,
    y: (0.5 - node.anchorY) * node.height,
  });
  return { x: canvas.left + (x / width) * canvas.width, y: canvas.bottom - (y / height) * canvas.height };
}

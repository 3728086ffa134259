const pause = (milliseconds) => new Promise((done) => setTimeout(done, milliseconds));

/** A finger, moved as Playwright moves its mouse. What becomes of its moves each browser says for itself. */
export class Finger {
  #x = 0;
  #y = 0;

  /** Takes `act('move' | 'down' | 'up', x, y)`. */
  constructor(act) {
    this.act = (what) => act(what, Math.round(this.#x), Math.round(this.#y));
  }

  async move(x, y, { steps = 1 } = {}) {
    const [stepX, stepY] = [(x - this.#x) / steps, (y - this.#y) / steps];
    for (let step = 0; step < steps; step++) {
      this.#x += stepX;
      this.#y += stepY;
      await this.act('move');
    }
  }

  down = () => this.act('down');
  up = () => this.act('up');

  async click(x, y, { delay = 0 } = {}) {
    await this.move(x, y);
    await this.down();
    await pause(delay);
    await this.up();
  }
}

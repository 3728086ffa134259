import type { Drawing, Instruction } from '../drawing';
import { Look } from './look';
import { Container, Graphics } from './pixi';

/** So many finished lines and shapes share one object; later ones leave them alone. */
const STEPS_TOGETHER = 30;

const isStep = ({ kind }: Instruction) => kind === 'fill' || kind === 'stroke';

/** Lines and shapes. What is added later is drawn beside what is there. */
export class DrawingLook extends Look<Drawing> {
  readonly object = new Container();
  private version = -1;
  private done = 0;
  private steps = 0;
  private latest: Graphics | null = null;

  refresh(): void {
    const { instructions, version, node } = this.component;
    this.object.tint = node.colorNumber;
    if (version !== this.version) this.startAnew();
    this.version = version;
    // A path that is neither filled nor stroked yet waits.
    let end = instructions.length;
    while (end > this.done && !isStep(instructions[end - 1])) end--;
    if (end === this.done) return;
    const added = instructions.slice(this.done, end);
    this.done = end;
    if (!this.latest || this.steps >= STEPS_TOGETHER) {
      this.latest = new Graphics();
      this.object.addChild(this.latest);
      this.steps = 0;
    }
    this.steps += added.filter(isStep).length;
    draw(this.latest, added);
  }

  override release(): void {
    this.object.destroy({ children: true });
  }

  private startAnew(): void {
    const [first, ...others] = this.object.children;
    for (const other of others) other.destroy();
    this.latest = (first as Graphics | undefined)?.clear() ?? null;
    this.steps = 0;
    this.done = 0;
  }
}

/** Draws instructions; for a mask only what is filled, in one colour. */
export function draw(graphics: Graphics, instructions: readonly Instruction[], isMask = false): void {
  let isFresh = true;
  for (const step of instructions) {
    // An arc that begins a line isn't joined to the one before.
    if (step.kind === 'arc' && isFresh) {
      graphics.moveTo(step.x + step.radius * Math.cos(step.from), step.y + step.radius * Math.sin(step.from));
    }
    isFresh = isStep(step);
    switch (step.kind) {
      case 'move':
        graphics.moveTo(step.x, step.y);
        break;
      case 'line':
        graphics.lineTo(step.x, step.y);
        break;
      case 'curve':
        graphics.bezierCurveTo(step.x1, step.y1, step.x2, step.y2, step.x, step.y);
        break;
      case 'close':
        graphics.closePath();
        break;
      case 'rectangle':
        if (step.radius > 0) graphics.roundRect(step.x, step.y, step.width, step.height, step.radius);
        else graphics.rect(step.x, step.y, step.width, step.height);
        break;
      case 'circle':
        graphics.circle(step.x, step.y, step.radius);
        break;
      case 'ellipse':
        graphics.ellipse(step.x, step.y, step.radiusX, step.radiusY);
        break;
      case 'arc':
        // The angles grow counter-clockwise here, as y points up.
        graphics.arc(step.x, step.y, step.radius, step.from, step.to, step.clockwise);
        break;
      case 'fill':
        graphics.fill(isMask ? 0xffffff : { color: step.color, alpha: step.alpha });
        break;
      case 'stroke':
        if (isMask) graphics.beginPath();
        else
          graphics.stroke({
            color: step.color,
            alpha: step.alpha,
            width: step.width,
            cap: 'round',
            join: 'round',
          });
    }
  }
}

import { type Node, type Point, subtract, vec } from '../../engine';

/** How far beside its place a thing shows after a share of the time, in the world. */
type Motion = (share: number) => Point;

export const hop: Motion = (share) => ({ x: 0, y: 16 * Math.sin(Math.PI * share) });
export const sway: Motion = (share) => ({ x: 6 * (1 - share) * Math.sin(5 * Math.PI * share), y: 0 });

/** A thing moves a little, for the eye alone: its rules find it where it lies. */
export class Nudge {
  private share = 0;

  constructor(
    private readonly thing: Node,
    private readonly motion: Motion,
    private readonly seconds: number,
  ) {}

  /** Tells whether it goes on. */
  advance(dt: number): boolean {
    this.share += dt / this.seconds;
    const { parent } = this.thing;
    if (this.share >= 1 || !parent) this.end();
    else this.thing.aside = subtract(parent.toLocal(this.motion(this.share)), parent.toLocal(vec()));
    return this.share < 1;
  }

  /** Puts the thing to rest at once. */
  end(): void {
    this.thing.aside = { x: 0, y: 0 };
  }
}

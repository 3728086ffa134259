import type { Node, Point } from '../../engine';

/** How far beside its place a thing shows after a share of the time. */
type Way = (share: number) => Point;

export const hop: Way = (share) => ({ x: 0, y: 16 * Math.sin(Math.PI * share) });
export const sway: Way = (share) => ({ x: 6 * (1 - share) * Math.sin(5 * Math.PI * share), y: 0 });

/** A thing moves a little, for the eye alone: its rules find it where it lies. */
export class Nudge {
  private share = 0;

  constructor(
    private readonly thing: Node,
    private readonly way: Way,
    private readonly seconds: number,
  ) {}

  /** Tells whether it goes on. */
  advance(dt: number): boolean {
    this.share += dt / this.seconds;
    if (this.share >= 1) this.end();
    else this.thing.aside = this.way(this.share);
    return this.share < 1;
  }

  /** Puts the thing to rest at once. */
  end(): void {
    this.thing.aside = { x: 0, y: 0 };
  }
}

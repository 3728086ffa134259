import { add, distance, type Node, type Point } from '../../engine';

/** Where a thing is after a share of the time, seen from its place. */
type Way = (share: number) => Point;

export const hop: Way = (share) => ({ x: 0, y: 16 * Math.sin(Math.PI * share) });
export const sway: Way = (share) => ({ x: 6 * (1 - share) * Math.sin(5 * Math.PI * share), y: 0 });

/** A thing moves a little and comes to rest where it was. As soon as anybody else moves it, this is over. */
export class Nudge {
  private rest: Point | null = null;
  private shown!: Point;
  private share = 0;
  /** Steps in which motions of its rules can begin at the same touch: from askew, they would end askew. */
  private patience = 2;

  constructor(
    private readonly thing: Node,
    private readonly way: Way,
    private readonly seconds: number,
  ) {}

  /** Tells whether it goes on. */
  advance(dt: number): boolean {
    this.rest ??= this.shown = this.thing.position;
    if (!this.isAlone) return false;
    if (this.patience-- > 0) return true;
    this.share += dt / this.seconds;
    if (this.share >= 1) this.end();
    else this.thing.position = this.shown = add(this.rest, this.way(this.share));
    return this.share < 1;
  }

  /** Puts the thing to rest at once. */
  end(): void {
    if (this.rest && this.isAlone) this.thing.position = this.rest;
  }

  private get isAlone(): boolean {
    return this.thing.isValid && distance(this.thing.position, this.shown) === 0;
  }
}

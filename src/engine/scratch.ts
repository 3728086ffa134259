import { Change, changes, seen } from './changes';
import { Component } from './component';
import { type Box, distanceToSegment, dot, insidePolygon, type Point, subtract } from './geometry';
import type { Picture } from './picture';
import { Sprite } from './sprite';

/** The covered share is counted on squares of so many units. */
const CELL = 8;
/** The last specks are too small to find: from this share on, all counts as covered. */
const AS_GOOD_AS_ALL = 0.99;

/** One dab of a brush, drawn out from one point to another. */
export interface Dab {
  from: Point;
  to: Point;
  radius: number;
  /** A blade pulled along its way, as wide as a round brush, with straight ends. */
  isFlat?: boolean;
}

/**
 * Lets a brush lay its node bare, or wipe it away, with all below it.
 * The brush works in the node's own space and reaches as far as the node's rectangle.
 */
export class Scratch extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['kind', 'outline', 'target'];

  /** Whether what the brush touches appears or vanishes. */
  @seen kind: 'reveal' | 'erase' = 'reveal';
  /** The share is measured on what is painted. This narrows it down further: corners in the node's space. */
  outline: readonly Point[] = [];
  /** What has to be rubbed at, drawn as large as the node's own picture: the share is measured on this alone. */
  target: Picture | null = null;
  /** Grows with each `clear`: whoever paints starts anew then. */
  version = 0;
  /** What the painter has not drawn yet. */
  fresh: Dab[] = [];
  /** Whether there were dabs that `fresh` doesn't hold any more. */
  isDrawn = false;

  private area: Box = { x: 0, y: 0, width: 0, height: 0 };
  private columns = 0;
  private covered: Uint8Array = new Uint8Array(0);
  /** 1 for each square that counts. It takes a while to find that out: only whoever asks for the share needs it. */
  private counted: Uint8Array | null = null;
  private total = 0;
  private count = 0;

  /** Dabs on a point, or along the way from one to another. */
  dab(from: Point, radius: number, to: Point = from, isFlat = false): void {
    if (this.covered.length === 0) this.measure();
    const dab: Dab = { from, to, radius, isFlat };
    this.cover(dab);
    if (changes.noted) this.fresh.push(dab);
    else this.isDrawn = true;
    this.node.changed(Change.Look);
  }

  /** How much is covered, 0 to 1. */
  get share(): number {
    if (!this.counted && this.covered.length > 0) this.count = this.countFirst();
    const share = this.total > 0 ? this.count / this.total : 0;
    return share >= AS_GOOD_AS_ALL ? 1 : share;
  }

  /** Whether a point has been covered. */
  isCovered(point: Point): boolean {
    const column = Math.floor((point.x - this.area.x) / CELL);
    const row = Math.floor((point.y - this.area.y) / CELL);
    if (column < 0 || column >= this.columns) return false;
    return this.covered[row * this.columns + column] === 1;
  }

  /** As it was before the first dab. */
  clear(): void {
    this.covered = new Uint8Array(0);
    this.counted = null;
    this.total = 0;
    this.count = 0;
    this.fresh = [];
    this.isDrawn = false;
    this.version++;
    this.node.changed(Change.Look);
  }

  /** The middles of the covered squares, for a painter that comes late. */
  coveredCells(): Dab[] {
    const cells: Dab[] = [];
    for (const [index, isCovered] of this.covered.entries()) {
      if (isCovered)
        cells.push({ from: this.middleOf(index), to: this.middleOf(index), radius: CELL * 0.75 });
    }
    return cells;
  }

  private measure(): void {
    this.area = this.node.rectangle;
    this.columns = Math.max(1, Math.round(this.area.width / CELL));
    this.covered = new Uint8Array(this.columns * Math.max(1, Math.round(this.area.height / CELL)));
  }

  private countFirst(): number {
    const sprite = this.node.getComponent(Sprite);
    const counted = this.covered.map((_, index) => Number(this.isMeasured(this.middleOf(index), sprite)));
    this.counted = counted;
    this.total = counted.reduce((sum, one) => sum + one, 0);
    return this.covered.reduce((sum, one, index) => sum + one * counted[index], 0);
  }

  /** Where there is nothing to see, nothing is left to do. */
  private isMeasured(point: Point, sprite: Sprite | null): boolean {
    const isWithin = this.outline.length === 0 || insidePolygon(point, this.outline);
    return isWithin && (!sprite?.frame || sprite.shows(point, this.target ?? sprite.frame));
  }

  private middleOf(index: number): Point {
    const row = Math.floor(index / this.columns);
    const column = index - row * this.columns;
    return { x: this.area.x + (column + 0.5) * CELL, y: this.area.y + (row + 0.5) * CELL };
  }

  private cover(dab: Dab): void {
    const { from, to, radius } = dab;
    const rows = this.covered.length / this.columns;
    const first = (low: number, edge: number) => Math.max(0, Math.floor((low - radius - edge) / CELL));
    const last = (high: number, edge: number, most: number) =>
      Math.min(most - 1, Math.floor((high + radius - edge) / CELL));
    const { x, y } = this.area;
    const lastRow = last(Math.max(from.y, to.y), y, rows);
    const lastColumn = last(Math.max(from.x, to.x), x, this.columns);
    for (let row = first(Math.min(from.y, to.y), y); row <= lastRow; row++) {
      for (let column = first(Math.min(from.x, to.x), x); column <= lastColumn; column++) {
        const index = row * this.columns + column;
        if (this.covered[index] || !isUnder(dab, this.middleOf(index))) continue;
        this.covered[index] = 1;
        if (this.counted) this.count += this.counted[index];
      }
    }
  }
}

function isUnder({ from, to, radius, isFlat }: Dab, point: Point): boolean {
  if (distanceToSegment(point, from, to) > radius) return false;
  const isBefore = (near: Point, far: Point) => dot(subtract(point, near), subtract(far, near)) < 0;
  return !isFlat || !(isBefore(from, to) || isBefore(to, from));
}

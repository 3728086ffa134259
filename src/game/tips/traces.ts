import { inkOf, isPen, pencilOf } from '../../component/gesture';
import { add, Drawing, Node, type Point, type Scratch } from '../../engine';
import { colours } from '../../look';
import type { StillCopy } from './stillCopy';

/** How far a hand wipes to each side. */
const BROAD = 50;
/** Before all that a level shows. */
const FRONT = 1000;
/** A white way with a dark edge is seen on any ground. */
const TRAIL = [
  { lineWidth: 18, strokeColor: colours.ink },
  { lineWidth: 12, strokeColor: '#ffffff' },
];

/** What a hand leaves on the picture of a level: the level's own lines, or its way, and where it has wiped. */
export class Traces {
  /** The pen of the level, if it has one. */
  readonly pen: Drawing | null;
  private trail: Drawing[] | null = null;
  /** The picture that the hand wipes off, or lays free, and how far from the finger. */
  private rubbed: { layer: Scratch; tip: Point } | null = null;

  constructor(private readonly scene: StillCopy) {
    this.pen = this.findPen(scene.root);
  }

  /** A line may take its colour from where it begins. */
  begin(start: Point): void {
    const original = this.pen && this.scene.originalOf(this.pen.node);
    if (this.pen && original) Object.assign(this.pen, inkOf(original)?.(start));
  }

  /** From here on the hand wipes; without a picture it no longer does. */
  wipe(layer: Scratch | null, tip = { x: 0, y: 0 }): void {
    this.rubbed = layer && { layer, tip };
  }

  leave(from: Point, into: Point, isCarrying: boolean): void {
    if (this.rubbed) this.dab(this.rubbed, from, into);
    else if (!isCarrying) this.draw(from, into);
  }

  private dab({ layer, tip }: { layer: Scratch; tip: Point }, from: Point, into: Point): void {
    const [start, end] = [from, into].map((point) => layer.node.toLocal(add(point, tip)));
    layer.dab(start, BROAD, end);
  }

  private draw(from: Point, into: Point): void {
    for (const pen of this.pen ? [this.pen] : this.ownTrail) {
      const [a, b] = [from, into].map((point) => pen.node.toLocal(point));
      pen.moveTo(a.x, a.y);
      pen.lineTo(b.x, b.y);
      pen.stroke();
    }
    const pencil = this.pen && pencilOf(this.scene.originalOf(this.pen.node)!);
    if (pencil) this.scene.copyOf(pencil).worldPosition = into;
  }

  /** Where the level draws nothing itself, the way of a hand that carries nothing is seen all the same. */
  private get ownTrail(): Drawing[] {
    this.trail ??= TRAIL.map((look) =>
      this.scene.root.add(new Node('trail')).put({ zIndex: FRONT }).addComponent(Drawing, look),
    );
    return this.trail;
  }

  private findPen(node: Node): Drawing | null {
    const original = this.scene.originalOf(node);
    if (original && isPen(original)) {
      const pen = node.getComponent(Drawing) ?? node.addComponent(Drawing, { lineWidth: 14 });
      // A wrong line fades, and its pen with it: the next one begins without it.
      if (node.opacity < 255) pen.clear();
      node.opacity = 255;
      return pen;
    }
    for (const child of node.children) {
      const found = this.findPen(child);
      if (found) return found;
    }
    return null;
  }
}

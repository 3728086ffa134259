import { Collider, convexHull, type Shape } from '../collision';
import { normalized, type Point, subtract } from '../geometry';

/** A line with a thickness, round at its corners and ends, that may cross itself. One point makes a dot. */
export class LineCollider extends Collider {
  static override readonly properties = [...Collider.properties, 'points', 'thickness'];

  thickness = 16;
  private places: Point[] = [];

  get points(): readonly Point[] {
    return this.places;
  }
  set points(points: readonly Point[]) {
    this.places = points.map(({ x, y }) => ({ x: x + this.offset.x, y: y + this.offset.y }));
    this.version++;
  }

  override get measures(): readonly number[] {
    return [...super.measures, this.thickness];
  }

  /** A bar for each way from point to point, and a disc on each point. */
  override get pieces(): readonly Shape[] {
    const radius = this.thickness / 2;
    const discs = this.places.map((point) => ({ points: [point], radius }));
    const bars = this.places.slice(1).map((into, index) => bar(this.places[index], into, radius));
    return [...bars, ...discs];
  }

  /** What lies round the whole line. */
  get shape(): Shape {
    const bars = this.places
      .slice(1)
      .flatMap((into, index) => bar(this.places[index], into, this.thickness / 2).points);
    return bars.length > 0
      ? { points: convexHull(bars), radius: 0 }
      : { points: this.places, radius: this.thickness / 2 };
  }
}

function bar(from: Point, into: Point, radius: number): Shape {
  const along = normalized(subtract(into, from));
  const side = { x: -along.y * radius, y: along.x * radius };
  const corners = [
    { x: from.x - side.x, y: from.y - side.y },
    { x: into.x - side.x, y: into.y - side.y },
    { x: into.x + side.x, y: into.y + side.y },
    { x: from.x + side.x, y: from.y + side.y },
  ];
  return { points: corners, radius: 0 };
}

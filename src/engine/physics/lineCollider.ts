import { Collider, convexHull, type Shape } from '../collision';
import { add, normalized, type Point, subtract } from '../geometry';

/** A line with a thickness, round at its corners and ends, that may cross itself. One point makes a dot. */
export class LineCollider extends Collider {
  static override readonly properties = [...Collider.properties, 'points', 'thickness'];

  thickness = 16;
  private corners: Point[] = [];

  /** As authored, without the offset. */
  get points(): readonly Point[] {
    return this.corners;
  }
  set points(points: readonly Point[]) {
    this.corners = points.map(({ x, y }) => ({ x, y }));
    this.version++;
  }

  private get places(): Point[] {
    return this.corners.map((corner) => add(this.offset, corner));
  }

  override get measures(): readonly number[] {
    return [...super.measures, this.thickness];
  }

  /** A bar for each way from point to point, and a disc on each point. */
  override get pieces(): readonly Shape[] {
    const { places } = this;
    const radius = this.thickness / 2;
    const discs = places.map((point) => ({ points: [point], radius }));
    const bars = places.slice(1).map((into, index) => bar(places[index], into, radius));
    return [...bars, ...discs];
  }

  /** What lies round the whole line. */
  get shape(): Shape {
    const { places } = this;
    const radius = this.thickness / 2;
    const bars = places.slice(1).flatMap((into, index) => bar(places[index], into, radius).points);
    return bars.length > 0 ? { points: convexHull(bars), radius: 0 } : { points: places, radius };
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

import { Change, seen } from './changes';
import { Component } from './component';
import type { Point } from './geometry';
import { isPainted, isPaintedIn } from './painted';
import type { Picture } from './picture';

type SpriteKind = 'simple' | 'sliced' | 'tiled' | 'filled';
export type FillKind = 'horizontal' | 'vertical' | 'radial';

/** Shows a picture in its node's rectangle. */
export class Sprite extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = [
    'followsFrame',
    'kind',
    'fill',
    'fillStart',
    'fillRange',
    'fillCenter',
    'frame',
  ];

  /** How the picture covers the rectangle: stretched, with fixed corners, repeated, or in part. */
  @seen kind: SpriteKind = 'simple';
  @seen fill: FillKind = 'horizontal';
  /** Where a fill begins, as a share of the side or of the full turn, counted from the right, counter-clockwise. */
  @seen fillStart = 0;
  /** The middle of a radial fill, as shares of width and height. */
  @seen fillCenter = { x: 0.5, y: 0.5 };
  /** How much of a filled picture shows: -1 to 1; the sign is the direction, beyond 1 shows all. */
  @seen fillRange = 1;
  /** Takes the size of each new picture. */
  followsFrame = false;

  private picture: Picture | null = null;

  get frame(): Picture | null {
    return this.picture;
  }
  set frame(picture: Picture | null) {
    if (picture === this.picture) return;
    this.picture = picture;
    if (picture && this.followsFrame)
      Object.assign(this.node, { width: picture.width, height: picture.height });
    this.node.changed(Change.Look);
  }

  /** Whether the picture, or another one in its place, shows at a point of the node's own space, roughly. */
  shows(point: Point, frame = this.frame): boolean {
    const { kind, node } = this;
    const { x, y, width, height } = node.rectangle;
    const isInside = point.x >= x && point.y >= y && point.x <= x + width && point.y <= y + height;
    if (!frame || !this.enabled || !isInside || width <= 0 || height <= 0) return false;
    if (kind === 'tiled') {
      const [across, up] = [(point.x - x) % frame.width, (point.y - y) % frame.height];
      return isPainted(frame, { x: across, y: frame.height - up });
    }
    return kind !== 'simple' || isPaintedIn(node.rectangle, frame, point);
  }
}

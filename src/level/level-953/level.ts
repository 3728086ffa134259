import { PieceLevel } from '../../component/piece-level';
import {
  add,
  call,
  component,
  delay,
  distance,
  host,
  length,
  Mask,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  scaled,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A toy without an end: a steamed window to wipe. Soon after each rub it steams up again. */
@component('kvorm_qev_level-953')
export class Level_953 extends PieceLevel {
  /** The glass; its first child shows what the wiping lays open. */
  m1!: Node;
  /** What stands before the window, and what lies behind it. */
  m2!: Sprite;
  m3!: Sprite;
  /** What they show every other time. */
  img: Picture[] = [];
  /** The steam that comes back. */
  m4!: Node;
  /** Comes up when a spot was missed. */
  wuqi!: Node;
  /** The spots that want to be wiped. */
  m1node!: Node;

  /** Half as wide as a finger wipes; a spot so near counts as wiped. */
  radius = 60;
  targetCompletedDict: Record<string, boolean> = {};
  isMoving = false;
  /** Something was still unwiped at the last move. */
  only3 = false;

  private travelled = 0;
  private previous: Point | null = null;

  override onLoad(): void {
    const { m1: glass, m2: front, m3: view } = this;
    this.wuqi.opacity = 0;
    if (host.random() >= 0.5) [front.frame, view.frame] = this.img;
    this.setTouch1(glass);
    this.resetSpots();
  }

  setTouch1(glass: Node): void {
    glass.on('start', this.startRub, this);
    glass.on('move', this.rub, this);
    glass.on('lift', this.canEnd, this);
  }

  addCircle({ x, y }: Point, glass: Node): void {
    const { drawing } = glass.children[0].get(Mask);
    drawing.circle(x, y, this.radius);
    drawing.fill();
    this.gameBase.onLongClickSound();
  }

  /** The steam comes back, and what was wiped is covered again. */
  canEnd(): void {
    const { m4: steam } = this;
    if (this.only3) this.wuqi.opacity = 255;
    this.only3 = false;
    this.isMoving = false;
    tween(
      steam,
      to(1.2, { opacity: 255 }),
      call(() => this.cover()),
      delay(1),
      call(() =>
        tween(
          this.wuqi,
          to(0.2, { opacity: 0 }),
          call(() => this.resetSpots()),
        ),
      ),
    );
  }

  /** The steam of an earlier rub still comes back. */
  private startRub({ location }: Touch): void {
    for (const node of [this.m4, this.wuqi]) node.opacity = 0;
    this.isMoving = true;
    this.previous ??= location;
  }

  /** A quick finger wipes all of its way, too. */
  private rub({ previousLocation: from, location }: Touch): void {
    if (!this.isMoving) return;
    this.travelled += distance(location, this.previous!);
    this.previous = location;
    if (this.travelled <= 1) return;
    const way = subtract(location, from);
    const steps = Math.max(1, Math.ceil(length(way) / this.radius));
    for (let step = 1; step <= steps; step++) this.wipe(add(from, scaled(way, step / steps)));
  }

  private wipe(place: Point): void {
    const spots = this.m1node.children.filter(({ name }) => !this.targetCompletedDict[name]);
    const reached = spots.find(({ worldPosition }) => this.isNear(worldPosition, place));
    if (reached) {
      this.targetCompletedDict[reached.name] = true;
      this.gameBase.onLongClickSound();
    }
    this.only3 = spots.length > (reached ? 1 : 0);
    this.addCircle(this.m1.children[0].toLocal(place), this.m1);
  }

  private isNear(spot: Point, { x, y }: Point): boolean {
    return Math.abs(spot.x - x) < this.radius && Math.abs(spot.y - y) < this.radius;
  }

  private cover(): void {
    const { m1: glass, m4: steam } = this;
    glass.children[0].get(Mask).drawing.clear();
    steam.opacity = 0;
  }

  private resetSpots(): void {
    for (const [index, spot] of this.m1node.children.entries()) {
      spot.active = false;
      spot.name = `mm${index}`;
      this.targetCompletedDict[spot.name] = false;
    }
  }
}

import { distance, Mask, type Node, type Point, type Touch } from '../../engine';
import { PieceLevel } from '../piece-level';

/**
 * A picture to rub at with a finger. Each dab goes into the mask on its first child; once the finger has been at
 * all of the hidden places, that child goes, and the level's own end begins.
 */
export abstract class ScratchOff extends PieceLevel {
  /** What is rubbed. Its first child carries the mask. */
  m1!: Node;
  /** Its children are the places where the finger has to come by. */
  m1node!: Node;

  /** Half as wide as a finger rubs; a place so near counts as reached. */
  protected readonly radius: number = 30;
  /** Whether a dab can be heard, not only a reached place. */
  protected readonly isHeard: boolean = true;

  /** Which places have been reached. */
  protected readonly targetCompletedDict: Record<string, boolean> = {};
  /** All have been reached. */
  protected only1 = false;
  /** Where the finger was last, while it rubs. */
  private previous: Point | null = null;
  private travelled = 0;

  override onLoad(): void {
    this.setTouch1(this.m1);
    for (const [index, place] of this.m1node.children.entries()) {
      place.active = false;
      place.name = `mm${index}`;
      this.targetCompletedDict[place.name] = false;
    }
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.state !== 0 || !this.only1) return;
    this.state = 1;
    this.succeed();
  }

  /** What happens when all is rubbed. */
  protected abstract succeed(): void;

  protected setTouch1(picture: Node): void {
    picture.on('start', ({ location }) => void (this.previous = location), this);
    picture.on('move', this.rub, this);
    picture.on(
      'lift',
      () => {
        this.previous = null;
        this.travelled = 0;
      },
      this,
    );
  }

  private rub({ location }: Touch): void {
    const from = this.previous;
    if (!from || this.state === 1) return;
    this.travelled += distance(from, location);
    this.previous = location;
    if (this.travelled <= 1) return;
    // A quick finger leaps: it has been everywhere on its way.
    const steps = Math.max(1, Math.ceil(distance(from, location) / this.radius));
    for (let step = 1; step <= steps && !this.only1; step++) {
      const share = step / steps;
      this.dab({ x: from.x + (location.x - from.x) * share, y: from.y + (location.y - from.y) * share });
    }
  }

  private dab(point: Point): void {
    const { m1, m1node, gameBase, targetCompletedDict: reached } = this;
    const place = m1node.children.find(
      (each) => !reached[each.name] && this.isNear(each.worldPosition, point),
    );
    if (place) {
      reached[place.name] = true;
      gameBase.onLongClickSound();
    }
    const cover = m1.children[0];
    if (Object.values(reached).every(Boolean)) {
      this.only1 = true;
      cover.active = false;
      return;
    }
    if (this.isHeard) gameBase.onLongClickSound();
    this.addCircle(cover.toLocal(point), m1);
  }

  protected addCircle({ x, y }: Point, picture: Node): void {
    const { drawing } = picture.children[0].get(Mask);
    drawing.circle(x, y, this.radius);
    drawing.fill();
  }

  private isNear(place: Point, { x, y }: Point): boolean {
    return Math.abs(place.x - x) <= this.radius && Math.abs(place.y - y) <= this.radius;
  }
}

import {
  call,
  distance,
  type Figure,
  type Node,
  type Point,
  Sprite,
  type Touch,
  to,
  tween,
} from '../../engine';
import { Homes, makeDraggable } from '../gesture';
import { isMultiTouch, SelfContained } from '../self-contained';

/**
 * From so near in each direction, a window that was let go seems to belong to a part: it glides onto its own, which
 * shows nearly whole there, and home from another one's.
 */
const NEARBY = 50;

/**
 * An unfinished picture, and windows through which its missing parts can be seen where they belong.
 * A window that stands over its part leaves it there; then the next window comes. Windows that look alike
 * show whatever part they come to.
 */
export abstract class PeepholeLevel extends SelfContained {
  /** The windows; only the first one is there at first. */
  maskNode: Node[] = [];
  /** What each window looks at: it lies in the window, and stays where it is while the window moves. */
  thingNode: Node[] = [];
  /** The same parts, once they are found. */
  thingReplaceNode: Node[] = [];
  /** The finished picture, where there is one. */
  endNode: Node | null = null;
  /** Whoever watches has a clip "cheer". */
  onlooker: Figure | null = null;

  stepIndex = 0;
  /** So far off, in each direction, a window still counts as standing over its part. */
  protected readonly play: number = 15;
  private thingStartWorldPos: Point[] = [];
  private homes!: Homes;
  private isGliding = false;

  override onLoad(): void {
    this.homes = new Homes(this.maskNode);
    this.thingStartWorldPos = this.thingNode.map((thing) => thing.worldPosition);
    for (const window of this.maskNode) {
      makeDraggable(window, this, {
        when: (touch: Touch) => !isMultiTouch(touch) && !this.isWin && !this.isGliding,
        onStart: () => this.onClickSound(),
        onMove: () => this.lookFrom(window),
        onEnd: () => this.compare(window),
      });
    }
  }

  /** The part stays where it is, whoever moves the window. */
  override lateUpdate(): void {
    const thing = this.thingNode[this.stepIndex];
    if (thing) thing.worldPosition = this.thingStartWorldPos[this.stepIndex];
  }

  /** Whether only one place at a time is open. */
  protected get isInOrder(): boolean {
    return false;
  }

  /** The lists that have an entry for each part. */
  protected get lists(): unknown[][] {
    return [this.thingNode, this.thingReplaceNode, this.thingStartWorldPos];
  }

  /** A window looks at the nearest part that is still missing, if that has a window of the same kind. */
  private lookFrom(window: Node): void {
    if (this.isInOrder) return;
    const { stepIndex, maskNode, thingNode, thingStartWorldPos: places } = this;
    const far = (index: number) => distance(window.worldPosition, places[index]);
    const nearest = maskNode.reduce(
      (best, other, index) =>
        index > stepIndex && areAlike(window, other) && far(index) < far(best) ? index : best,
      stepIndex,
    );
    if (nearest === stepIndex) return;
    for (const list of this.lists) [list[stepIndex], list[nearest]] = [list[nearest], list[stepIndex]];
    for (const index of [stepIndex, nearest]) {
      maskNode[index].add(thingNode[index]);
      thingNode[index].setSiblingIndex(0);
    }
  }

  private compare(window: Node): void {
    const home = this.thingStartWorldPos[this.stepIndex];
    if (!home) return;
    const isOver = (place: Point, play: number) => {
      const { x, y } = window.worldPosition;
      return Math.abs(x - place.x) <= play && Math.abs(y - place.y) <= play;
    };
    if (isOver(home, this.play)) this.placePart(window);
    else if (isOver(home, NEARBY)) {
      this.isGliding = true;
      tween(
        window,
        to(0.12, window.parent!.toLocal(home)),
        call(() => {
          this.isGliding = false;
          this.placePart(window);
        }),
      );
    } else {
      const others = this.thingStartWorldPos.slice(this.stepIndex + 1);
      if (!others.some((place) => isOver(place, NEARBY))) return;
      this.wrongAt(window);
      this.homes.send(window, 0.25);
    }
  }

  private placePart(window: Node): void {
    this.onClickSound();
    window.active = false;
    this.thingReplaceNode[this.stepIndex].active = true;
    this.stepIndex++;
    const next = this.maskNode[this.stepIndex];
    if (next) next.active = true;
    this.changeGround();
    if (next) return;
    this.onlooker?.play('cheer');
    this.finish();
  }

  /** For pictures whose ground changes from part to part. */
  protected changeGround(): void {}

  protected finish(): void {
    if (this.endNode) this.succeedWith(this.endNode);
    else this.succeed({ start: 0.2, solved: 0.2, finished: 2 });
  }
}

const areAlike = (one: Node, other: Node): boolean =>
  one.getComponent(Sprite)?.frame?.svg === other.getComponent(Sprite)?.frame?.svg;

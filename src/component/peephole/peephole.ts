import type { Figure, Node, Point, Touch } from '../../engine';
import { callTied, makeDraggable } from '../gesture';
import { isMultiTouch, SelfContained } from '../self-contained';

/**
 * An unfinished picture, and windows through which its missing parts can be seen where they belong.
 * A window that stands over its part leaves it there; then the next window comes. Elsewhere it stays where it is.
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

  override onLoad(): void {
    this.thingStartWorldPos = this.thingNode.map((thing) => thing.worldPosition);
    for (const [index, window] of this.maskNode.entries()) {
      callTied(window, () => [[this.thingNode[index], -1]]);
      makeDraggable(window, this, {
        isFine: true,
        when: (touch: Touch) => !isMultiTouch(touch) && !this.isWin,
        onStart: () => this.onClickSound(),
        onDrop: () => this.compare(window),
      });
    }
  }

  /** The part stays where it is, whoever moves the window. */
  override lateUpdate(): void {
    const thing = this.thingNode[this.stepIndex];
    if (thing) thing.worldPosition = this.thingStartWorldPos[this.stepIndex];
  }

  private compare(window: Node): void {
    const home = this.thingStartWorldPos[this.stepIndex];
    const { x, y } = window.worldPosition;
    if (Math.abs(x - home.x) <= this.play && Math.abs(y - home.y) <= this.play) this.placePart(window);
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

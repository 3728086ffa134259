import { jumpBy, type Node, type Point, tween } from '../../engine';
import { NumberedLevel } from '../numbered-level';
import { MarkBoard, type MarkState } from './board';
import type { MarkItem } from './item';

/** Seconds until a wrong arrangement is marked, and until the right one is. */
const [WRONG_AFTER, RIGHT_AFTER] = [0.2, 0.3];

/** Marks that are dragged to the slots of a scene. It is won when every slot holds a mark that says the right thing. */
export abstract class MarkLevel extends NumberedLevel {
  markRoots: Node[] = [];
  marks: Node[] = [];
  /** Holds the pictures of the scene: they click when they are touched. */
  humanRoot: Node | null = null;
  /** Who hops when everything is right. */
  glad: Node[] = [];

  /** What each mark says, and what each slot needs. */
  abstract readonly states: readonly MarkState[];
  abstract readonly answers: readonly MarkState[];
  /** Each mark begins in the slot of its own number. */
  readonly startsFull: boolean = false;
  markRoot!: MarkBoard;

  protected abstract readonly markPlace: Point;
  protected override readonly quakes = false;

  override onLoad(): void {
    this.markRoot = new MarkBoard(this);
    for (const human of this.humanRoot?.children ?? [])
      human.on('lift', () => !this.isEnd && this.clickMusic(), this);
  }

  clickMusic(): void {
    this.playBtnAudio();
  }

  getTip(): void {
    this.clickMusic();
  }

  // ---- What the board tells ------------------------------------------------------------------------------

  /** A mark was let go, but not over another slot. */
  missed(_mark: MarkItem): void {}

  /** All slots are full, and something in them is wrong. */
  misjudged(): void {
    this.scheduleOnce(() => this.playWrongAction(), WRONG_AFTER);
  }

  arranged(): void {
    if (this.isEnd) return;
    this.isEnd = true;
    this.celebrateAfter(RIGHT_AFTER);
  }

  protected celebrateAfter(seconds: number): void {
    this.scheduleOnce(() => {
      for (const person of this.glad) tween(person, jumpBy(0.8, { x: 0, y: 0 }, 40, 2));
      this.playRightAction(this.node, this.markPlace);
    }, seconds);
  }
}

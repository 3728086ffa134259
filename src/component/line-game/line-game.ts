import { audio, distance, type Node, type Picture, type Sound, type Sprite, type Touch } from '../../engine';
import { click, right, wrong } from '../../sound';
import { DrawLineBody } from '../line-body';
import { reportLost, rightMark, showSlip, win, wrongMark } from '../outcome';

/** How near a thing is to the line that begins at it, and how far along and off the line it is put then. */
const [NEAR, ALONG, OFF] = [90, 35, 50];

/** A game of drawn lines with marks and sounds of its own. */
export class LineGame extends DrawLineBody {
  /** What it shows and plays unless the level names something else. */
  static readonly usual: object = {
    rightNode: rightMark,
    wrongNode: wrongMark,
    clickSound: click,
    rightSound: right,
    wrongSound: wrong,
  };

  rightNode: Node | null = null;
  wrongNode: Node | null = null;
  clickSound: Sound | null = null;
  wrongSound: Sound | null = null;
  rightSound: Sound | null = null;
  /** Other pictures of the wrong mark. */
  wrongFrames: readonly Picture[] = [];

  /** A hand that shows how to draw; it goes with the first line. */
  guide: Node | null = null;
  /** Whose mood a win lifts. */
  face: Sprite | null = null;
  glad: Picture | null = null;

  protected _isGame = true;

  /** Whether the game goes on. When it is over, nothing more can be drawn. */
  get isGame(): boolean {
    return this._isGame;
  }
  set isGame(value: boolean) {
    this._isGame = value;
    this.setCanDraw(value);
  }

  /** What some rules call the marks and the click. */
  get imgRight(): Node | null {
    return this.rightNode;
  }
  get imgWrong(): Node | null {
    return this.wrongNode;
  }
  get buttonSound(): Sound | null {
    return this.clickSound;
  }

  override onDrawStartCallBack(_touch: Touch): void {
    audio.playEffect(this.clickSound);
  }

  override onDrawMoveCallBack(_touch: Touch): void {
    if (this.guide) this.guide.active = false;
  }

  /**
   * Whoever shows a thing its way begins at the thing itself, and the line would lie in its middle. So the thing is
   * put over the beginning of the first line, or under it.
   */
  protected putOnLine(thing: Node, side: 'over' | 'under' = 'over'): void {
    const { drawPoints } = this;
    const { x, y } = thing.worldPosition;
    const [start, end] = [drawPoints[0], drawPoints[drawPoints.length - 1]].sort(
      (a, b) => distance(a, { x, y }) - distance(b, { x, y }),
    );
    const way = Math.sign(end.x - start.x);
    const isAhead = (x - start.x) * way >= ALONG;
    if (way === 0 || isAhead || distance(start, { x, y }) > NEAR) return;
    const up = side === 'over' ? 1 : -1;
    thing.worldPosition = { x: start.x + way * ALONG, y: up * Math.max(up * y, up * start.y + OFF) };
  }

  /** Reports the level solved: the mark shows after some seconds. */
  gameRight(delay?: number): void {
    if (!this.isGame) return;
    this.isGame = false;
    if (this.face && this.glad) this.face.frame = this.glad;
    win(this, this.rightNode, this.rightSound, { start: delay });
  }

  /** The attempt is lost: the mark stays until the level begins anew. */
  showWrong(frame?: number): void {
    this.isGame = false;
    this.slip(Number.POSITIVE_INFINITY, frame === undefined ? null : this.wrongFrames[frame]);
    reportLost();
  }

  /** A wrong move after which play goes on. */
  protected slip(hold = 0.5, picture: Picture | null = null): void {
    if (this.wrongNode) showSlip(this.wrongNode, this.wrongSound, { hold, picture });
  }
}

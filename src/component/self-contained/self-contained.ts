import { audio, contains, type Node, type Sound, Sprite, type Touch } from '../../engine';
import { click, right, wrong } from '../../sound';
import {
  askForRestart,
  celebrate,
  fadeIn,
  placeOf,
  Rules,
  resetSlip,
  rightMark,
  type SlipTimes,
  type SuccessTimes,
  showSlip,
  win,
  winAfter,
  wrongMark,
} from '../outcome';

/** What play is at, for rules that have to know more than `isWin`. Some give 2 and 3 meanings of their own. */
export const GameState = { Playing: 0, Solved: 1, Busy: 2 } as const;

/**
 * What levels without a level base share: their own marks and sounds, the state of play,
 * the success sequence, the wrong mark's pop and the geometric tests.
 */
export class SelfContained extends Rules {
  /** What it shows and plays unless the level names something else. */
  static readonly usual: object = {
    rightNode: rightMark,
    rightSound: right,
    errorNode: wrongMark,
    errorSound: wrong,
    buttonSound: click,
    clickSound: click,
  };

  rightNode: Node | null = null;
  rightSound: Sound | null = null;
  errorNode: Node | null = null;
  errorSound: Sound | null = null;
  buttonSound: Sound | null = null;
  clickSound: Sound | null = null;

  private phase: number = GameState.Playing;
  /** True while a pop runs that a further slip doesn't start anew. */
  isTip = false;

  /** One of `GameState`; `Solved` tells `isWin`, too. */
  get gameState(): number {
    return this.phase;
  }
  set gameState(next: number) {
    this.phase = next;
    this.isWin = next === GameState.Solved;
  }

  /** The right mark, as most rules call it. */
  get imgRight(): Node | null {
    return this.rightNode;
  }
  set imgRight(mark: Node | null) {
    this.rightNode = mark;
  }

  /** Shows the right mark after `start` seconds, in front of its siblings if it is `raised`. */
  succeed(times: SuccessTimes, isRaised = false): void {
    win(this, this.rightNode, this.rightSound, { ...times, isRaised });
  }

  /** The same for an answer that may come again: only the first one counts. */
  solve(times: SuccessTimes, isRaised = false): void {
    if (this.gameState === GameState.Solved) return;
    this.gameState = GameState.Solved;
    this.succeed(times, isRaised);
  }

  /** The same with a picture that fades in beside the mark and is looked at for `hold` seconds. */
  succeedWith(picture: Node, { start = 0.2, hold = 1.5 } = {}): void {
    winAfter(this, start, () => {
      if (this.rightNode) celebrate(this.rightNode, this.rightSound, { solved: 0.2 });
      fadeIn(picture, { solved: 0.2, hold });
    });
  }

  /** Shows the wrong mark; a slip during a pop starts it anew. */
  slip(times?: SlipTimes): void {
    if (this.errorNode) showSlip(this.errorNode, this.errorSound, times);
  }

  /** The same, but a pop in progress is not cut short: a slip during it sounds, and the mark blinks. */
  slipUncut(times: SlipTimes = {}): void {
    const { errorNode, errorSound } = this;
    if (!errorNode) return;
    const onGone = () => {
      this.isTip = false;
      times.onGone?.();
    };
    if (this.isTip) resetSlip(errorNode, errorSound);
    else this.isTip = showSlip(errorNode, errorSound, { ...times, onGone }) !== null;
  }

  wrongAt(where: Touch | Node): void {
    if (this.isWin || !this.errorNode) return;
    this.errorNode.worldPosition = placeOf(where);
    this.slip();
  }

  /** A slip that ends the attempt: the level starts anew some seconds after the call. */
  fail(restartAfter: number, times?: SlipTimes): void {
    this.slip(times);
    this.scheduleOnce(askForRestart, restartAfter);
  }

  onBtnSound(): void {
    audio.playEffect(this.buttonSound);
  }

  onClickSound(): void {
    audio.playEffect(this.clickSound);
  }

  isIntersects(a: Node, b: Node): boolean {
    return a.overlaps(b);
  }

  getInstance(a: Node, b: Node): number {
    return a.distanceTo(b);
  }
}

/** Whether more than one finger is down: most handlers ignore such a touch. */
export const isMultiTouch = (touch: Touch): boolean => touch.touches.length > 1;

/** Whether a piece's place lies strictly inside a container's rectangle; both have the same parent. */
export function isCentreInside(piece: Node, container: Node): boolean {
  return (
    Math.abs(piece.x - container.x) < container.width / 2 &&
    Math.abs(piece.y - container.y) < container.height / 2
  );
}

/** Whether a container's world box holds a piece's place. */
export const isAnchorInside = (piece: Node, container: Node): boolean =>
  contains(container.worldBox(), piece.worldPosition);

/** Puts another picture on a node's sprite. */
export function repaint(node: Node, frame: Sprite['frame']): void {
  const sprite = node.getComponent(Sprite);
  if (sprite) sprite.frame = frame;
}

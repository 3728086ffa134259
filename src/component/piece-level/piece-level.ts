import { by, events, type Node, type Point, repeat, type Touch, tween } from '../../engine';
import { Common } from '../common';
import { follow, glide, isTap, putBack } from '../gesture';
import { LevelRules } from '../level-base';
import { LevelEvent } from '../outcome';

/** Seconds in which a piece returns to its home. */
const RETURN = 0.2;

/**
 * Levels around a few pieces that a finger moves freely. Unsolved for a while, they call attention to the hint, once.
 * A level names its pieces with `addPiece` and judges each release.
 */
export abstract class PieceLevel extends LevelRules {
  /** Where the pieces belong, by their names. */
  posList: Record<string, Point> = {};
  /** A piece is held. */
  isClicked = false;
  /** Seconds of play. */
  timer = 0;
  isTip = false;

  /** 1 from the right answer on: no piece moves any more. */
  get state(): number {
    return Number(this.isWin);
  }
  set state(next: number) {
    this.isWin = next === 1;
  }

  override update(dt: number): void {
    if (this.state === 1) return;
    this.timer += dt;
    if (this.timer <= Common.tipBtnQuackTime || this.isTip) return;
    this.isTip = true;
    events.emit(LevelEvent.Stuck);
  }

  /** Makes a node a piece that belongs where it stands now. */
  protected addPiece(piece: Node): void {
    this.posList[piece.name] = piece.position;
    this.setTouch2(piece);
  }

  /** Binds a finger to a piece. */
  protected setTouch2(piece: Node): void {
    piece.on('start', () => this.touchStart(piece), this);
    piece.on('move', (touch) => this.touchMove(piece, touch), this);
    piece.on('lift', (touch) => this.touchEnd(piece, touch), this);
  }

  protected touchStart(_piece: Node): void {
    if (this.state !== 1) this.isClicked = true;
  }

  protected touchMove(piece: Node, touch: Touch): void {
    if (this.isClicked && this.state !== 1) follow(piece, touch);
  }

  protected touchEnd(piece: Node, touch: Touch): void {
    if (this.state === 1) return;
    this.isClicked = false;
    if (this.judge(piece)) return;
    if (isTap(touch)) {
      this.tapped(piece, touch);
      return;
    }
    this.gameBase.showWrong(piece);
    this.sendHome(piece);
  }

  /** Who has carried nothing hasn't answered. Where the question asks for the thing itself, this is the answer. */
  protected tapped(piece: Node, touch: Touch): void {
    putBack(piece, touch);
  }

  /** What a released piece leads to; false if it lies wrong and has to go home. */
  protected judge(_piece: Node): boolean {
    return true;
  }

  protected sendHome(piece: Node): void {
    glide(piece, this.posList[piece.name], RETURN);
  }

  /** Hops on the spot. */
  protected verticalAnimtion(node: Node, times = 4): void {
    tween(node, repeat(times, by(0.1, { y: 30 }), by(0.1, { y: -30 })));
  }
}

import { ActionUtils } from '../../component/action-utils';
import { isTap } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import { component, type Figure, type Label, type Node, type Touch, tween } from '../../engine';

/** Pulled so far, the zipper springs open, to that pose. */
const [ENOUGH, OPEN] = [0.56, 0.71];
/** Seconds that it stays open. */
const PAUSE = 0.6;

/** A toy without an end: a zipper that springs open, counts, and closes in the next colour. */
@component('kvorm_qev_level-963')
export class Level_963 extends PieceLevel {
  /** What the finger pulls; it begins at the top stop. */
  m1!: Node;
  /** Stands at the bottom stop. */
  m2!: Node;
  /** How often it was opened. */
  m3!: Label;
  spine!: Figure;
  /** Who peeps out, and what shows of the zipper's pull. */
  friend!: Node;
  slider!: Node;
  spineSkin = ['fen', 'hei', 'hong', 'lan', 'lv'];

  /** How far it is pulled, from 0 to 1. */
  progNum = 0;
  progIndex = 0;
  private isOpen = false;

  override onLoad(): void {
    const { m1: pull, m2: stop } = this;
    this.posList[stop.name] = stop.position;
    this.addPiece(pull);
  }

  protected override touchMove(pull: Node, { delta }: Touch): void {
    if (!this.isClicked || this.isOpen) return;
    const [top, bottom] = [this.posList[pull.name].y, this.posList[this.m2.name].y];
    pull.y = Math.max(bottom, Math.min(top, pull.y + delta.y));
    this.progNum = (top - pull.y) / (top - bottom);
    this.updateAnimation();
  }

  /** Who is tapped says hello. */
  protected override touchEnd(pull: Node, touch: Touch): void {
    super.touchEnd(pull, touch);
    if (!isTap(touch)) return;
    tween(this.friend, ActionUtils.hopAction(24, 2));
    tween(this.slider, ActionUtils.rockAction(0.4, 8));
  }

  updateAnimation(): void {
    const { m3: count } = this;
    this.gameBase.onLongClickSound();
    this.spine.fraction = this.progNum;
    if (this.progNum < ENOUGH || this.isOpen) return;
    this.isOpen = true;
    this.progNum = OPEN;
    this.spine.fraction = OPEN;
    this.progIndex++;
    count.string = String(this.progIndex);
    this.scheduleOnce(() => this.zipUp(), PAUSE);
  }

  private zipUp(): void {
    const { m1: pull } = this;
    this.spine.setSkin(this.spineSkin[this.progIndex % this.spineSkin.length]);
    this.spine.fraction = 0;
    this.progNum = 0;
    pull.position = this.posList[pull.name];
    this.isOpen = false;
  }
}

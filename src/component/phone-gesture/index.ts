import type { Picture, Point } from '../../engine';
import { type AcceleType, Platform } from '../../platform';
import { Common } from '../common';
import { PieceLevel } from '../piece-level';

/** The whole phone has to be moved. Whoever can't do that presses a button instead. */
export abstract class PhoneGesture extends PieceLevel {
  protected abstract readonly gesture: AcceleType;
  /** Where the button stands. */
  protected abstract readonly buttonAt: Point;
  /** What it shows: a phone that moves so. */
  protected abstract readonly sign: Picture;

  /** The gesture holds, or the button was pressed. */
  protected isStart = false;
  private isFinished = false;

  override onLoad(): void {
    Platform.instance.addAccelerometerEvent(this.gesture, (holds) => this.sense(holds));
    Common.createResult({
      parentNode: this.node,
      pos: this.buttonAt,
      icon: this.sign,
      fn: () => this.begin(),
    });
  }

  override onDisable(): void {
    Platform.instance.stopAccelerometerEvent();
  }

  override update(dt: number): void {
    if (this.isFinished) return;
    this.follow(dt);
    super.update(dt);
  }

  /** The gesture holds, or has ended too early. */
  protected sense(holds: boolean): void {
    if (!this.isWin) this.isStart = holds;
  }

  /** From here on it goes on by itself. */
  protected begin(): void {
    this.isWin = true;
    this.isStart = true;
  }

  /** What the gesture does, step by step. */
  protected abstract follow(dt: number): void;

  /** The gesture has done all that it can. */
  protected finish(): void {
    this.isWin = true;
    this.isFinished = true;
    this.isStart = false;
    Common.addVibrate();
    Platform.instance.stopAccelerometerEvent();
  }
}

import { makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import {
  component,
  forever,
  type Node,
  type Point,
  sequence,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A finger that moved no further didn't mean it. */
const SLIP = 50;

/** One match has to move, and it fits in two places. */
@component('kvorm_qev_level-367')
export class Level_367 extends LevelBase {
  /** The frame, which pulses. */
  imgTouch!: Node;
  /** Its children are the other matches. */
  numberNode!: Node;
  touchNode!: Node;
  rightEndNodeArr: Node[] = [];

  /** Who strikes out the equals sign hears why that doesn't count. */
  equals!: Node;
  objection!: Node;

  private touchNodeOldPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { touchNode: match, imgTouch: frame } = this;
    this.touchNodeOldPos = match.position;
    makeDraggable(match, this, {
      when: () => !this.isWin,
      isRaised: true,
      onStart: () => this.calm(),
      onEnd: (touch) => this.letGo(touch),
    });
    for (const piece of this.numberNode.children) {
      piece.on('start', () => this.calm(), this);
      piece.on('lift', this.onTouchEnd2, this);
    }
    tween(frame, forever(sequence(to(0.5, { scale: 1.45 }), to(0.5, { scale: 1 }))));
  }

  private calm(): void {
    stopAll(this.imgTouch);
    this.imgTouch.scale = 1;
    this.onClickSound();
  }

  private onTouchEnd2(touch: Touch): void {
    if (!this.isWin) this.showWrong(touch);
  }

  private letGo({ startLocation: from, location: into }: Touch): void {
    const { touchNode: match } = this;
    const place = this.rightEndNodeArr.find((one) => one.holds(match.worldPosition));
    if (place) {
      match.offOwner(this);
      stopAll(match);
      tween(match, to(0.2, match.parent!.toLocal(place.worldPosition), 'expoOut'));
      this.imgTouch.active = false;
      this.gameRight();
      return;
    }
    if (Math.abs(into.x - from.x) > SLIP || Math.abs(into.y - from.y) > SLIP) {
      if (this.equals.holds(match.worldPosition)) remark(this.objection);
      this.showWrong(match);
    }
    match.position = this.touchNodeOldPos;
  }
}

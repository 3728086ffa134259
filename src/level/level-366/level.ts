import { makeDraggable } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  add,
  audio,
  by,
  call,
  component,
  forever,
  instantiate,
  type Node,
  type Point,
  type Prefab,
  remove,
  type Sound,
  set,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** Seconds of rest after which the letter pulses. */
const PATIENCE = 2;

/** One letter of the alphabet is missing, and one lies on its side. */
@component('kvorm_qev_level-366')
export class Level_366 extends LevelBase {
  imgBgNode!: Node;
  /** The gap. */
  rightEndNode!: Node;
  /** The letter that can be moved. */
  touchNode!: Node;
  /** What pulses after a while, and a finger that points at it: the gap, not the answer. */
  imgSNode!: Node;
  fingerNode!: Node;
  pFinishEff!: Prefab;
  starSound!: Sound;

  /** A copy of the letter, which rises from the gap. */
  ghost!: Prefab;
  /** Where it sparkles, from the middle of the alphabet. */
  corners: readonly Point[] = [];

  private touchNodeOldPos: Point = { x: 0, y: 0 };
  private canTouchFlag = true;
  private _showFingerFlag = true;
  private _curTimeCount = 0;
  private _touchingFlag = false;

  override onLoad(): void {
    const { touchNode: letter, imgBgNode: alphabet } = this;
    this.fingerNode.active = false;
    this.touchNodeOldPos = letter.position;
    makeDraggable(letter, this, {
      when: () => this.canTouchFlag && !this.isWin,
      isRaised: true,
      onStart: () => this.calm(),
      onMove: () => void (this._showFingerFlag = false),
      onDrop: () => this.letGo(),
      onEnd: () => void (this._touchingFlag = false),
    });
    alphabet.on('start', () => this.calm(), this);
    alphabet.on('lift', this.onTouchEnd2, this);
    this.schedule(() => this.remind(), 1);
  }

  private calm(): void {
    this._touchingFlag = true;
    stopAll(this.imgSNode);
    this.imgSNode.scale = 1;
    stopAll(this.fingerNode);
    this.fingerNode.active = false;
  }

  private remind(): void {
    if (this._touchingFlag || !this.isGame) return;
    this._curTimeCount++;
    if (this._curTimeCount < PATIENCE) return;
    this._curTimeCount = 0;
    const { imgSNode: hint, fingerNode: finger } = this;
    stopAll(hint);
    tween(hint, to(0.5, { scale: 1.25 }), to(0.5, { scale: 1 }));
    if (!this._showFingerFlag) return;
    this._showFingerFlag = false;
    const start = finger.position;
    finger.active = true;
    tween(finger, forever(by(1, { y: 50 }), set(start)));
  }

  private onTouchEnd2(touch: Touch): void {
    if (!this.canTouchFlag || this.isWin) return;
    this.showWrong(touch);
  }

  private letGo(): void {
    const { touchNode: letter, rightEndNode: gap } = this;
    this.canTouchFlag = false;
    if (gap.holds(letter.worldPosition)) {
      this.finish();
      return;
    }
    this.showWrong(letter);
    this.scheduleOnce(() => {
      letter.position = this.touchNodeOldPos;
      this.canTouchFlag = true;
    }, 0.3);
  }

  /** In its gap the letter stands up. */
  private finish(): void {
    const { touchNode: letter, rightEndNode: gap } = this;
    letter.offOwner(this);
    stopAll(letter);
    const place = letter.parent!.toLocal(gap.worldPosition);
    tween(
      letter,
      to(0.2, { ...place, angle: 0 }, 'expoOut'),
      call(() => this.sparkle(place)),
    );
    this.gameRight(1.5);
  }

  private sparkle(place: Point): void {
    audio.playEffect(this.starSound);
    const ghost = this.node.add(instantiate(this.ghost));
    ghost.position = place;
    tween(ghost, to(0.5, { y: place.y + 50, opacity: 0 }), remove());
    for (const corner of this.corners) {
      const spark = this.node.add(instantiate(this.pFinishEff));
      spark.position = add(this.imgBgNode.position, corner);
      this.scheduleOnce(() => spark.destroy(), 1.5);
    }
  }
}

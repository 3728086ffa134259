import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  call,
  component,
  delay,
  type Node,
  type Picture,
  type Sound,
  type Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';

/** The outer balls swing out this far, in degrees: to the left and to the right. */
const [LEFT, RIGHT] = [-12, 10];
/** Seconds from one knock on the left to the next. */
const ROUND = 1.6;
/** A finger that stays this long takes the swing out of them. */
const HOLD = 1.2;

/** Balls that knock against each other for ever, unless somebody holds them. */
@component('kvorm_qev_level-686')
export class Level_686 extends PieceLevel {
  /** The outer balls. */
  m1!: Node;
  m3!: Node;
  /** Its first child is the place to hold. */
  m2!: Node;
  newtonAcuto!: Sound;
  /** His face while it clinks, and while somebody holds it. */
  face!: Sprite;
  moods: Picture[] = [];

  private timer1 = 0;

  override onLoad(): void {
    const { m2: middle } = this;
    this.setTouch2(middle.children[0]);
    this.ballAnimation();
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.state === 1) return;
    this.timer1 = this.isClicked ? this.timer1 + dt : 0;
    if (this.timer1 <= HOLD) return;
    this.state = 1;
    this.gameBase.gameRight(1);
  }

  /** Swings one ball out, then the other, for as long as nobody holds them. */
  ballAnimation(): void {
    const { m1, m3 } = this;
    tween(
      m1,
      ...swing(LEFT),
      call(() => {
        audio.playEffect(this.newtonAcuto);
        this.scheduleOnce(() => this.swingBack(m3), 0.1);
        this.scheduleOnce(() => this.ballAnimation(), ROUND - 0.7);
      }),
    );
  }

  private swingBack(ball: Node): void {
    tween(
      ball,
      ...swing(RIGHT),
      call(() => void audio.playEffect(this.newtonAcuto)),
    );
  }

  protected override touchStart(piece: Node): void {
    super.touchStart(piece);
    if (!this.isClicked) return;
    this.face.frame = this.moods[1];
    this.unscheduleAllCallbacks();
    for (const ball of [this.m1, this.m3]) {
      stopAll(ball);
      tween(ball, to(0.1, { angle: 0 }));
    }
  }

  protected override touchMove(): void {}
  protected override touchEnd(): void {
    this.isClicked = false;
    if (this.state === 1) return;
    this.face.frame = this.moods[0];
    this.ballAnimation();
  }
}

const swing = (angle: number) => [to(0.3, { angle }, 'quadOut'), delay(0.1), to(0.3, { angle: 0 }, 'quadIn')];

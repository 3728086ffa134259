import { isTap } from '../../component/gesture';
import { raise } from '../../component/outcome';
import { PieceLevel } from '../../component/piece-level';
import { audio, call, component, type Node, type Sound, type Touch, to, tween } from '../../engine';

/** Seconds between two looks at the snowballs. */
const INTERVAL = 0.3;

/** The biggest snowball has yet to be made: of all four. */
@component('kvorm_qev_level-995')
export class Level_995 extends PieceLevel {
  /** Its children are the snowballs. */
  m1!: Node;
  kvorm_qev_scale!: Sound;

  /** Two of them are becoming one. */
  only1 = false;
  /** How often that has happened. */
  containsIndex = 0;
  timer1 = 0;

  override onLoad(): void {
    const { m1: snowballs } = this;
    for (const ball of snowballs.children) {
      this.setTouch2(ball);
      ball.on('start', () => raise(ball), this);
      ball.on('end', (touch) => this.point(touch), this);
    }
  }

  /** The biggest one that is there isn't meant. But it is loose, and shows that. */
  private point(touch: Touch): void {
    if (!this.isWin && isTap(touch)) this.gameBase.shakeNode(touch.target);
  }

  override update(dt: number): void {
    super.update(dt);
    this.timer1 += dt;
    if (this.timer1 <= INTERVAL) return;
    this.timer1 = 0;
    if (!this.only1) this.mergeNext();
  }

  private mergeNext(): void {
    const { m1: snowballs } = this;
    const balls = snowballs.children;
    for (const [index, one] of balls.entries()) {
      const other = balls.slice(index + 1).find((each) => one.overlaps(each));
      if (!other) continue;
      if (one.width > other.width) this.merge(one, other);
      else this.merge(other, one);
      return;
    }
  }

  private merge(survivor: Node, other: Node): void {
    this.only1 = true;
    this.containsIndex++;
    this.isWin = this.containsIndex === 3;
    audio.playEffect(this.kvorm_qev_scale);
    tween(
      other,
      to(0.2, survivor.position),
      call(() => {
        survivor.width += other.width / 2;
        survivor.height += other.height / 2;
        this.only1 = false;
        other.destroy();
        if (this.isWin) this.finish(survivor);
      }),
    );
  }

  private finish(survivor: Node): void {
    tween(
      survivor,
      to(0.3, { x: 0, y: 0 }),
      call(() => this.gameBase.gameRight()),
    );
  }
}

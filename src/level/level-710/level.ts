import { PhoneGesture } from '../../component/phone-gesture';
import { remark } from '../../component/remark';
import { audio, by, call, component, delay, type Node, repeat, type Sound, to, tween } from '../../engine';
import { vibrationIcon } from '../../look';
import { AcceleType } from '../../platform';

/** A shake has to last so long, in seconds. */
const LONG = 0.2;

/** A window is broken, and nobody has a ball. It hangs in the tree. */
@component('kvorm_qev_level-710')
export class Level_710 extends PhoneGesture {
  /** He as if nothing had happened, and with the ball in his hands. */
  m1!: Node;
  m2!: Node;
  /** The ball. */
  m3!: Node;
  nanhaiku!: Sound;
  tree!: Node;
  /** What he says to those who have guessed. */
  challenge!: Node;

  protected readonly gesture = AcceleType.SHAKE;
  protected readonly buttonAt = { x: 300, y: 100 };
  protected readonly sign = vibrationIcon;
  private timer2 = 0;

  override onLoad(): void {
    super.onLoad();
    this.m2.active = false;
    this.tree.on('start', () => this.state === 0 && this.gameBase.shakeNode(this.tree), this);
    this.m1.on('end', () => this.state === 0 && remark(this.challenge), this);
  }

  protected follow(dt: number): void {
    this.timer2 = this.isStart ? this.timer2 + dt : 0;
    if (this.timer2 > LONG) this.drop();
  }

  private drop(): void {
    const { m1: innocent, m2: guilty, m3: ball, gameBase } = this;
    this.finish();
    gameBase.shakeNode(this.tree);
    tween(
      ball,
      to(0.5, { x: 80, y: -322 }),
      delay(0.1),
      call(() => {
        innocent.active = false;
        guilty.active = true;
        audio.playEffect(this.nanhaiku);
        tween(guilty, repeat(3, by(0.1, { x: 10 }), by(0.1, { x: -10 })));
      }),
      delay(0.5),
      call(() => gameBase.gameRight()),
    );
  }
}

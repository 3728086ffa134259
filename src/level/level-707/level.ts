import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  type Node,
  type Sound,
  set,
  to,
  tween,
} from '../../engine';

/** A finger that stays this long melts the ice. */
const HOLD = 1.2;
/** By so much the ice shrinks under the finger before it goes. */
const MELTING = 0.2;

/** The fish is frozen in. A warm finger does more than any tool. */
@component('kvorm_qev_level-707')
export class Level_707 extends PieceLevel {
  /** The penguin's place; the second child is the penguin, and its first child its tears. */
  m1!: Node;
  /** The fish, and the ice round it. */
  m2!: Node;
  hammer!: Node;
  smoke!: Sound;
  sister_laugh!: Sound;

  private timer1 = 0;

  override onLoad(): void {
    const { m2: fish, hammer } = this;
    this.setTouch2(fish);
    // The ice is harder than that.
    hammer.on('lift', () => hammer.overlaps(fish) && this.gameBase.shakeNode(fish), this);
  }

  override update(dt: number): void {
    const { m2: fish } = this;
    super.update(dt);
    if (this.state === 1) return;
    this.timer1 = this.isClicked ? this.timer1 + dt : 0;
    const [ice] = fish.children;
    ice.scale = 1 - (MELTING * this.timer1) / HOLD;
    if (this.timer1 > HOLD) this.melt(ice);
  }

  protected override touchMove(): void {}
  protected override touchEnd(): void {
    this.isClicked = false;
  }

  private melt(ice: Node): void {
    this.state = 1;
    audio.playEffect(this.smoke);
    tween(
      ice,
      to(0.3, { scale: 0 }),
      delay(0.4),
      call(() => this.rejoice()),
      delay(2),
      call(() => this.gameBase.gameRight()),
    );
  }

  private rejoice(): void {
    const { m1: place } = this;
    const penguin = place.children[1];
    this.verticalAnimtion(place, 10);
    audio.playEffect(this.sister_laugh);
    this.getComponent(ClipPlayer)?.play();
    penguin.children[0].active = false;
    const turns = [-1, 1, -1, 1].flatMap((scaleX) => [delay(0.2), set({ scaleX })]);
    tween(penguin, ...turns.slice(1));
  }
}

import { PullDown } from '../../component/loose-thread';
import { component, type Node, type Picture, Sprite } from '../../engine';

/** The ball has grown by what comes off after so many seconds of a pull. */
const WOUND = 0.3;

/** Her gran has knitted her things for the beach. They come undone in two pulls: first the legs, then the rest. */
@component('kvorm_qev_level-438')
export class Level_438 extends PullDown {
  /** The thread's end, loose and taut. */
  belt0!: Node;
  belt1!: Node;
  /** The ball that the rest is wound up to. */
  nextBall!: Picture;
  face0!: Node;
  face1!: Node;
  love!: Node;

  /** Seconds of the pull. */
  private time = 0;
  private pullIndex = 0;

  override update(dt: number): void {
    if (this.sp.paused || this.isWin) return;
    this.time += dt;
    if (this.time < WOUND) return;
    this.belt0.active = false;
    this.belt1.active = true;
    if (this.pullIndex > 0) this.belt1.get(Sprite).frame = this.nextBall;
  }

  protected onUndone(name: string): void {
    const { sp } = this;
    if (name === 'siwa') {
      sp.setAnimation(0, 'xiongzao', false);
      sp.paused = true;
      this.pullIndex = 1;
      this.time = 0;
      return;
    }
    for (const gone of [sp.node, this.face0, this.belt1]) gone.active = false;
    for (const shown of [this.love, this.face1]) shown.active = true;
    this.gameBase.gameRight();
  }
}

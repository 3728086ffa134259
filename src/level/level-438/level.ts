import { PullDown } from '../../component/loose-thread';
import { component, type Node, type Picture, Sprite } from '../../engine';

/** The thread is taut after so many seconds of pulling. */
const TAUT = 0.3;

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

  /** Seconds of the first pull. */
  private time = 0;
  private pullIndex = 0;

  override update(dt: number): void {
    if (this.pullIndex !== 0 || !this.isMoveDown) return;
    this.time += dt;
    if (this.time < TAUT) return;
    this.belt0.active = false;
    this.belt1.active = true;
  }

  protected onUndone(name: string): void {
    const { sp } = this;
    if (name === 'siwa') {
      sp.setAnimation(0, 'xiongzao', false);
      sp.paused = true;
      this.belt1.get(Sprite).frame = this.nextBall;
      this.pullIndex = 1;
      return;
    }
    for (const gone of [sp.node, this.face0, this.belt1]) gone.active = false;
    for (const shown of [this.love, this.face1]) shown.active = true;
    this.gameBase.gameRight();
  }
}

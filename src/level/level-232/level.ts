import { follow, takeBy } from '../../component/gesture';
import { BaseLevel } from '../../component/level-base';
import { remark } from '../../component/remark';
import {
  audio,
  Component,
  call,
  component,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** An old man fishes with a straight hook, high above the water. A flying fish that wants to can have it. */
@component('kvorm_qev_level-232')
export class Level_232 extends Component {
  fish!: Node;
  /** Where the fish hangs. */
  fishPos!: Node;
  hook!: Node;
  /** All that somebody might lower into the water, and what he says to that. */
  tackle: Node[] = [];
  calm!: Node;
  /** The old man, before and after. */
  face0!: Node;
  face1!: Node;
  splashSound!: Sound;

  private get base(): BaseLevel {
    return this.get(BaseLevel);
  }

  override start(): void {
    takeBy(this.fish, this.fish.children);
    this.fish.on('move', this.touchMove, this);
    for (const part of this.tackle) part.on('start', () => remark(this.calm), this);
  }

  private touchMove(touch: Touch): void {
    const { base, fish, hook } = this;
    if (touch.touches.length > 1 || base.gameState !== 0) return;
    follow(fish, touch);
    if (fish.overlaps(hook)) this.bite();
  }

  private bite(): void {
    const { base, fish, fishPos } = this;
    base.gameState = 1;
    audio.playEffect(this.splashSound);
    tween(
      fish,
      to(0.2, fishPos.position),
      call(() => this.marvel()),
    );
  }

  private marvel(): void {
    this.face0.active = false;
    this.face1.active = true;
    this.base.gameRight();
  }
}

import { follow, Homes, takeBy } from '../../component/gesture';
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

/** The surface of the water: no fish stays above it by itself. */
const SURFACE = -140;

/** An old man fishes with a straight hook, high above the water. A fish that wants to can have it. */
@component('kvorm_qev_level-232')
export class Level_232 extends Component {
  fish!: Node;
  /** Where the fish hangs. */
  fishPos!: Node;
  /** And where it is when somebody has given it to him. */
  inBucket!: Node;
  hook!: Node;
  /** Himself and his bucket: whoever gives him the fish by hand has understood him, too. */
  takers: Node[] = [];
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
    const homes = new Homes([this.fish]);
    this.fish.on('lift', () => this.letGo(homes), this);
    for (const part of this.tackle) part.on('start', () => remark(this.calm), this);
  }

  private touchMove(touch: Touch): void {
    const { base, fish, hook } = this;
    if (touch.touches.length > 1 || base.gameState !== 0) return;
    follow(fish, touch);
    if (fish.overlaps(hook)) this.bite(this.fishPos);
  }

  private letGo(homes: Homes): void {
    const { base, fish } = this;
    if (base.gameState !== 0) return;
    if (this.takers.some((taker) => taker.overlaps(fish))) this.bite(this.inBucket);
    else if (fish.y > SURFACE)
      homes.send(fish, 0.4, 'quadIn').ended.then(() => audio.playEffect(this.splashSound));
  }

  private bite({ x, y, angle, scaleX: scale }: Node): void {
    const { base, fish } = this;
    base.gameState = 1;
    audio.playEffect(this.splashSound);
    tween(
      fish,
      to(0.2, { x, y, angle, scale }),
      call(() => this.marvel()),
    );
  }

  private marvel(): void {
    this.face0.active = false;
    this.face1.active = true;
    this.base.gameRight();
  }
}

import { follow } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import {
  audio,
  call,
  component,
  delay,
  length,
  type Node,
  type Picture,
  type Point,
  type Sound,
  type Sprite,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';

/** So near its place, in units, the lamp hangs itself up, if it comes from above. */
const NEAR = 200;

/** Two elegant guests. Under a lamp they have shadows. */
@component('kvorm_qev_level-177')
export class Level_177 extends LevelBase {
  /** The lamp, and the hook that it belongs on. */
  item!: Node;
  endNode!: Node;
  itemSwitch!: Sprite;
  itemSwitchFrame!: Picture;
  light!: Node;
  shadows: Node[] = [];
  smokeSound!: Sound;

  private home: Point = vec();

  override start(): void {
    this.home = this.item.position;
    this.item.on('move', this.carry, this);
    this.item.on('lift', this.drop, this);
  }

  private get way(): Point {
    return subtract(this.endNode.position, this.item.position);
  }

  private drop(): void {
    this.item.position = this.home;
  }

  private carry(touch: Touch): void {
    follow(this.item, touch);
    if (this.way.y < 0 && length(this.way) < NEAR) this.hang();
  }

  private hang(): void {
    const { item, endNode } = this;
    this.gameRight(3);
    item.offOwner(this);
    stopAll(item);
    tween(
      item,
      to(0.3, endNode.position),
      delay(0.2),
      call(() => this.showShadow()),
    );
  }

  private showShadow(): void {
    const { light, shadows } = this;
    audio.playEffect(this.smokeSound);
    stopAll(light);
    this.itemSwitch.frame = this.itemSwitchFrame;
    tween(light, to(0.3, { opacity: 255 }));
    for (const shadow of shadows) tween(shadow, to(0.5, { opacity: 255 }));
  }
}

import { Rubbing } from '../../component/rubbing';
import {
  by,
  call,
  component,
  type Figure,
  type Node,
  type Picture,
  type Sprite,
  to,
  tween,
} from '../../engine';

/** Seconds until the leaves are forgotten. */
const FADE = 1;
/** From lamp to lamp of the traffic light. */
export const LAMP = 33;

/** Two children wait for the ice-cream van. It has stood under a tree all autumn. */
@component('kvorm_qev_level-101')
export class Level_101 extends Rubbing {
  /** The ice cream. */
  praiseDragonBones!: Figure;
  endPointNode!: Node;
  /** Covers two lamps of three. */
  trafficLight!: Node;
  carNode!: Node;
  boySprite!: Sprite;
  girlSprite!: Sprite;
  /** His, and hers. */
  smileSpriteFrame!: readonly Picture[];

  protected override readonly radius = 20;
  protected readonly enough = 0.98;
  protected override readonly markAfter = 0.4;

  protected onEnough(): void {
    this.daubCom.drawFinish();
    this.daubCom.node.parent!.active = false;
    this.scheduleOnce(() => this.drive(), FADE);
  }

  private drive(): void {
    [this.boySprite.frame, this.girlSprite.frame] = this.smileSpriteFrame;
    const { x, y } = this.endPointNode;
    tween(
      this.carNode,
      to(0.3, { x, y }),
      call(() => {
        this.praiseDragonBones.node.active = true;
        this.gameRight();
      }),
    );
    tween(this.trafficLight, by(0.2, { y: LAMP }));
  }
}

import { makeDraggable } from '../../component/gesture';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import {
  Component,
  component,
  distance,
  motion,
  type Node,
  type Picture,
  type Point,
  type Sprite,
  to,
  tween,
} from '../../engine';
import { physics, RigidBody } from '../../engine/physics';

/** How hard the phone's tilt pushes the clouds. */
const TILT = 200;
/** So far away the left one shows what it hid. */
const GONE = 150;

/** Two clouds before the sun. They slide off when the phone is tilted. */
@component('kvorm_qev_level-671')
export class Level_671 extends Component {
  role!: Sprite;
  shy_frame!: Picture;
  mask!: Sprite;
  itemL!: Sprite;
  itemR!: Sprite;

  private home: Point = { x: 0, y: 0 };
  private isArmed = true;

  private get clouds(): readonly Node[] {
    return [this.itemL.node, this.itemR.node];
  }

  override onLoad(): void {
    physics.runFor(this);
    this.home = this.itemL.node.position;
    motion.enabled = true;
    motion.on(this.tilt, this);
    // Not every device knows how it is held. What a finger holds neither falls nor slides.
    for (const cloud of this.clouds) {
      const hold = (type: RigidBody['type']) => () => {
        cloud.get(RigidBody).type = type;
      };
      makeDraggable(cloud, this, { onMove: hold('static'), onEnd: hold('dynamic') });
    }
  }

  override update(): void {
    if (!this.isArmed || distance(this.itemL.node, this.home) <= GONE) return;
    this.isArmed = false;
    this.mask.node.active = false;
    this.role.frame = this.shy_frame;
    for (const cloud of this.clouds) tween(cloud, to(0.5, { opacity: 0 }));
    this.get(Tessivo3_LevelCommon).gameRight(null, 4);
  }

  override onDestroy(): void {
    motion.off(this.tilt, this);
    motion.enabled = false;
  }

  private tilt({ x, y }: Point): void {
    for (const cloud of this.clouds) cloud.get(RigidBody).applyLinearImpulse({ x: x * TILT, y: y * TILT });
  }
}

import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  by,
  call,
  component,
  delay,
  hide,
  length,
  type Node,
  type Picture,
  type Sprite,
  to,
  tween,
} from '../../engine';
import { splash } from '../../sound';

/** The first two things are no help; what comes after them is a load. */
const DECOYS = 2;
/** So far from its place a load is off. */
const OFF = 100;

/** How can a penguin cross a river? He would swim, if only he carried less. */
@component('kvorm_qev_level-455')
export class Level_455 extends LevelRules {
  items: Node[] = [];
  role!: Node;
  face!: Sprite;
  faceSpFrame!: Picture;
  /** He on his way. */
  roleState: Node[] = [];

  override start(): void {
    const homes = new Homes(this.items);
    for (const [index, item] of this.items.entries()) {
      item.on('start', () => this.gameBase.playClickSound(), this);
      makeDraggable(item, this, {
        when: () => !this.isWin,
        onDrop: (touch) => {
          if (index >= DECOYS && length(item.position) > OFF) {
            this.takeOff(item);
            return;
          }
          if (index < DECOYS) this.gameBase.showWrong(touch);
          item.position = homes.of(item);
        },
      });
    }
  }

  private takeOff(item: Node): void {
    item.offOwner(this);
    tween(item, to(0.3, { opacity: 0 }), hide());
    this.face.frame = this.faceSpFrame;
    this.cross(this.roleState[0]);
    this.gameBase.gameRight(3);
  }

  private cross(swimmer: Node): void {
    const { x, y } = swimmer.position;
    tween(this.role, delay(0.3), to(0.7, { x, y }));
    tween(
      swimmer,
      delay(1),
      call(() => {
        swimmer.active = true;
        this.role.active = false;
        audio.playEffect(splash);
      }),
      by(1, { x: 100, y: 220 }),
    );
  }
}

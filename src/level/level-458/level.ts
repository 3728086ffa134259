import { Homes, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { remark } from '../../component/remark';
import { component, type Node, type Picture, Sprite, type Touch } from '../../engine';

/** What is let go nearer than this counts as given, in units. */
const REACH = 150;

/** A dragon breathes fire at a girl with a sword. Something goes on the sword, and that goes to the dragon. */
@component('kvorm_qev_level-458')
export class Level_458 extends LevelRules {
  /** For her hand, and what that becomes. */
  items: Node[] = [];
  hand!: Node;
  /** The first one is the dragon. */
  roles: Node[] = [];
  /** The dragon would like what she holds now. */
  drool!: Node;
  weapons: Node[] = [];
  face!: Sprite;
  faceFrame!: Picture;
  roleFrame!: Picture;
  /** What the dragon says to a sweet that isn't toasted. */
  refusal!: Node;

  override onLoad(): void {
    const homes = new Homes(this.items);
    for (const [index, item] of this.items.entries())
      makeDraggable(item, this, {
        isRaised: true,
        onStart: () => this.gameBase.playClickSound(),
        onDrop: (touch) => this.judge(item, index, touch, homes),
      });
  }

  private judge(item: Node, index: number, touch: Touch, homes: Homes): void {
    const taker = index === 0 ? this.hand : this.roles[0];
    if (taker.distanceTo(item) >= REACH) {
      const isForDragon = this.roles[0].overlaps(item);
      item.position = homes.of(item);
      this.gameBase.showWrong(touch);
      if (index === 0 && isForDragon) remark(this.refusal);
      return;
    }
    item.offOwner(this);
    item.active = false;
    if (index === 0) {
      const [bare, loaded] = this.weapons;
      this.items[1].active = true;
      this.drool.active = true;
      bare.active = false;
      loaded.active = true;
      this.face.frame = this.faceFrame;
      return;
    }
    taker.get(Sprite).frame = this.roleFrame;
    const [sword, skewer] = this.weapons;
    skewer.active = false;
    sword.active = true;
    this.gameBase.gameRight(1);
  }
}

import { Homes, makeDraggable } from '../../component/gesture';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { Component, component, type Figure, type Node, type Touch } from '../../engine';

/** What cheers him up stands under a glass dome. */
@component('kvorm_qev_level-673')
export class Level_673 extends Component {
  /** He who is to be cheered up; "b" is his joy. */
  role!: Figure;
  glass!: Node;
  glassOpen!: Node;
  /** The last one is under the dome. */
  items: Node[] = [];

  get levelCommon(): Tessivo3_LevelCommon {
    return this.get(Tessivo3_LevelCommon);
  }

  override onLoad(): void {
    const { glass, items } = this;
    glass.on('start', this.open, this);
    const homes = new Homes(items);
    for (const item of items.slice(0, 2)) {
      makeDraggable(item, this, {
        when: () => this.levelCommon.isGame,
        onEnd: () => {
          item.position = homes.of(item);
        },
      });
    }
  }

  private open(): void {
    this.glass.active = false;
    this.glassOpen.active = true;
    this.levelCommon.playClickSound();
    const treat = this.items[2];
    const home = treat.position;
    makeDraggable(treat, this, {
      when: () => this.levelCommon.isGame,
      onDrop: (touch) => {
        if (!this.give(treat, touch)) treat.position = home;
      },
    });
  }

  private give(treat: Node, touch: Touch): boolean {
    if (!this.role.node.overlaps(treat)) {
      this.levelCommon.gameWrong(touch);
      return false;
    }
    treat.active = false;
    this.levelCommon.gameRight();
    this.role.setAnimation(0, 'b', false);
    this.levelCommon.playClickSound();
    return true;
  }
}

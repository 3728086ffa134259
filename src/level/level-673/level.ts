import { callPiece, Homes, makeDraggable } from '../../component/gesture';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { Component, component, distance, type Figure, type Node } from '../../engine';

/** How near to his head the treat has to be let go. */
const NEAR = 180;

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
    this.items.forEach(callPiece);
    this.glass.on('start', this.open, this);
    this.offer(this.items.slice(0, 2));
  }

  private open(): void {
    this.glass.active = false;
    this.glassOpen.active = true;
    this.levelCommon.playClickSound();
    this.offer(this.items.slice(2));
  }

  private offer(things: readonly Node[]): void {
    const homes = new Homes(things);
    for (const thing of things) {
      makeDraggable(thing, this, {
        when: () => this.levelCommon.isGame,
        onDrop: (touch) => {
          const isTreat = thing === this.items[2];
          if (isTreat && this.isOffered(thing)) {
            this.give(thing);
            return;
          }
          homes.send(thing);
          if (isTreat) this.levelCommon.gameWrong(touch);
        },
      });
    }
  }

  private isOffered(treat: Node): boolean {
    const { node } = this.role;
    const top = node.parent!.toWorld({ x: node.x, y: node.y + node.height / 2 });
    return distance(treat.worldPosition, top) < NEAR;
  }

  private give(treat: Node): void {
    treat.active = false;
    this.levelCommon.gameRight();
    this.role.setAnimation(0, 'b', false);
    this.levelCommon.playClickSound();
  }
}

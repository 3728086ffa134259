import { LevelRules } from '../../component/level-base';
import { call, component, type Figure, type Node, type Step, sequence, to, tween } from '../../engine';

/** Seconds from one place to the next. */
const WALK = 1;

/** However often one drives it on, the sheep walks round in the yard: the door is shut. */
@component('kvorm_qev_level-453')
export class Level_453 extends LevelRules {
  sheepNode!: Node;
  sheepSpine!: Figure;
  /** The door, shut and open. */
  doors: Node[] = [];
  /** Round the yard. */
  pointNodes: Node[] = [];
  /** Before the door, and behind it. */
  endposNode: Node[] = [];

  pIndex = 0;
  sheepIsMove = false;
  isOpenDoor = false;

  override onLoad(): void {
    this.doors[0].on('start', this.openDoor, this);
    this.sheepNode.on('start', this.drive, this);
  }

  private openDoor(): void {
    const [shut, open] = this.doors;
    shut.offOwner(this);
    shut.active = false;
    open.active = true;
    this.isOpenDoor = true;
  }

  private drive(): void {
    if (this.sheepIsMove) return;
    this.sheepIsMove = true;
    this.sheepSpine.setAnimation(0, 'walk', true);
    if (this.isOpenDoor) {
      this.isWin = true;
      const [before, behind] = this.endposNode;
      tween(
        this.sheepNode,
        this.walkTo(before),
        this.walkTo(behind),
        call(() => this.settle()),
      );
      return;
    }
    this.pIndex = (this.pIndex + 1) % this.pointNodes.length;
    tween(
      this.sheepNode,
      this.walkTo(this.pointNodes[this.pIndex]),
      call(() => this.rest()),
    );
  }

  /** It looks where it goes; in its picture that is to the left. */
  private walkTo({ position }: Node): Step<Node> {
    const face = () => {
      const sheep = this.sheepNode;
      const size = Math.abs(sheep.scaleX);
      sheep.scaleX = position.x < sheep.x ? size : -size;
    };
    return sequence<Node>(call(face), to(WALK, position));
  }

  private rest(): void {
    this.sheepIsMove = false;
    this.sheepSpine.setAnimation(0, 'idle', true);
  }

  private settle(): void {
    const [shut, open] = this.doors;
    this.sheepNode.offOwner(this);
    this.sheepSpine.setAnimation(0, 'sleep', true);
    shut.active = true;
    open.active = false;
    this.gameBase.gameRight(1);
  }
}

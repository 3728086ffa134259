import { makeDraggable } from '../../component/gesture';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import {
  Component,
  component,
  distance,
  type Figure,
  type Node,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** How far the front and the rear cushion of a side have to be pulled, and how deep they fall then. */
const PULLED = [60, 80];
const FALLS = [500, 480];
const ALL = 4;

/** A sofa full of cushions, and a dog who would like to lie there. */
@component('kvorm_qev_level-674')
export class Level_674 extends Component {
  /** The dog; "b" is his joy. */
  role!: Figure;
  dog!: Node;
  /** Where one lies on the sofa. */
  seat!: Node;
  /** Where the cushions of each side are taken. */
  item1!: Node;
  item2!: Node;
  leftItems: Node[] = [];
  /** Their parent is mirrored: outwards is to the left there, too. */
  rightItems: Node[] = [];

  private fallen = 0;

  get levelCommon(): Tessivo3_LevelCommon {
    return this.get(Tessivo3_LevelCommon);
  }

  override onLoad(): void {
    this.bind(this.item1, this.leftItems, -1);
    this.bind(this.item2, this.rightItems, 1);
    const home = this.dog.position;
    makeDraggable(this.dog, this, {
      when: () => this.levelCommon.isGame,
      onStart: () => this.levelCommon.playClickSound(),
      onDrop: (touch) => {
        const hasRoom = this.hasRoom();
        if (hasRoom) this.role.node.x = this.dog.x;
        this.dog.position = home;
        if (hasRoom) this.lieDown();
        else this.levelCommon.gameWrong(touch);
      },
    });
  }

  /** It needn't wait for the last cushion: whoever puts it beside them has found room. */
  private hasRoom(): boolean {
    const { dog, seat, leftItems, rightItems } = this;
    const place = { x: dog.worldPosition.x, y: seat.worldPosition.y };
    const isFree = ![...leftItems, ...rightItems].some((cushion) => cushion.holds(place));
    return isFree && seat.holds(place) && seat.overlaps(dog);
  }

  private bind(handle: Node, items: readonly Node[], outwards: -1 | 1): void {
    const starts = items.map(({ position }) => position);
    const lying = new Set(items);
    /** One cushion for each touch: the one under the finger, or the front one. */
    let held: Node | null = null;
    const take = ({ location }: Touch) => {
      this.levelCommon.playClickSound();
      const left = [...lying];
      held = left.find((item) => item.holds(location)) ?? left[0];
    };
    const pull = ({ delta }: Touch) => {
      if (!held) return;
      const index = items.indexOf(held);
      // Its neighbours and the armrest leave it any way but inwards.
      held.x -= Math.max(0, delta.x * outwards);
      held.y += delta.y;
      if (distance(held.position, starts[index]) <= PULLED[index]) return;
      stopAll(held);
      tween(held, to(0.2, { y: starts[index].y - FALLS[index] }));
      lying.delete(held);
      held = null;
      if (lying.size === 0) handle.offOwner(this);
      this.count();
    };
    handle.on('start', take, this);
    handle.on('move', pull, this);
    handle.on('lift', () => void (held = null), this);
  }

  private count(): void {
    this.fallen++;
    if (this.fallen === ALL) this.lieDown();
  }

  private lieDown(): void {
    this.role.setAnimation(0, 'b', true);
    this.levelCommon.gameRight(null, 1);
  }
}

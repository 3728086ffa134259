import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { by, Component, component, type Figure, type Node, stopAll, type Touch, tween } from '../../engine';

/** How far the front and the rear cushion of a side have to be pulled, and how deep they fall then. */
const PULLED = [60, 80];
const FALLS = [500, 480];
const ALL = 4;

/** A sofa full of cushions, and a dog who would like to lie there. */
@component('kvorm_qev_level-674')
export class Level_674 extends Component {
  /** The dog; "b" is his joy. */
  role!: Figure;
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
  }

  private bind(handle: Node, items: readonly Node[], outwards: -1 | 1): void {
    const starts = items.map(({ x }) => x);
    let index = 0;
    /** One cushion for each touch. */
    let hasPulled = false;
    const pull = ({ delta }: Touch) => {
      const item = items[index];
      if (hasPulled || !item) return;
      item.x -= Math.max(0, delta.x * outwards);
      if (Math.abs(item.x - starts[index]) <= PULLED[index]) return;
      hasPulled = true;
      stopAll(item);
      tween(item, by(0.2, { y: -FALLS[index] }));
      index++;
      if (index === items.length) handle.offOwner(this);
      this.count();
    };
    handle.on('start', () => this.levelCommon.playClickSound(), this);
    handle.on('move', pull, this);
    handle.on(
      'lift',
      () => {
        hasPulled = false;
      },
      this,
    );
  }

  private count(): void {
    this.fallen++;
    if (this.fallen < ALL) return;
    this.role.setAnimation(0, 'b', true);
    this.levelCommon.gameRight(null, 1);
  }
}

import { SlotPair } from '../../component/slot-pair';
import { inkNumber } from '../../component/sums';
import { add, call, component, type Node, type Point, to, tween, vec } from '../../engine';

const [BLUE, WHITE] = ['#1f84fd', '#ffffff'];
/** The numbers are larger outside of the slots, for thumbs and eyes. */
const [LARGE, FITTING] = [1.45, 1];
/** A number lies so much above the middle of its slot. */
const LIFT = vec(0, 11);

/** Two digits make the answer, each in its own slot. */
@component('kvorm_qev_level-64')
export class Level_64 extends SlotPair {
  /** Holds the numbers, named by their digits. */
  itemRootNode!: Node;

  protected readonly answer = ['1', '5'];

  protected get pieces(): readonly Node[] {
    return this.itemRootNode.children;
  }

  override onLoad(): void {
    super.onLoad();
    for (const number of this.pieces) number.scale = LARGE;
  }

  /** Whoever holds a slot can be taken out of it, and keeps it all the same. */
  protected override isFixed(): boolean {
    return false;
  }

  protected override bring(number: Node, place: Point, slot: Node | null): void {
    const way = slot ? { ...add(place, LIFT), scale: FITTING } : { ...place, scale: LARGE };
    tween(
      number,
      to(0.2, way),
      call(() => inkNumber(number, slot ? WHITE : BLUE)),
    );
  }

  protected onRight(): void {
    this.solve({ start: 0.2, solved: 0.2, finished: 2 }, true);
  }
}

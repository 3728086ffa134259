import { Homes, makeDraggable } from '../../component/gesture';
import { GameState, isCentreInside, isMultiTouch, SelfContained } from '../../component/self-contained';
import { inkNumber } from '../../component/sums';
import { add, call, component, type Node, to, tween, vec } from '../../engine';

const [BLUE, WHITE] = ['#1f84fd', '#ffffff'];
/** The numbers are larger outside of the slots, for thumbs and eyes. */
const [LARGE, FITTING] = [1.45, 1];
/** A number lies so much above the middle of its slot. */
const LIFT = vec(0, 11);

/** Two digits make the answer, each in its own slot. */
@component('kvorm_qev_level-64')
export class Level_64 extends SelfContained {
  /** Holds the numbers, named by their digits. */
  itemRootNode!: Node;
  containerNode: Node[] = [];

  pairNode: (Node | null)[] = [null, null];
  private homes!: Homes;

  override onLoad(): void {
    this.homes = new Homes(this.itemRootNode.children);
    for (const item of this.itemRootNode.children) {
      item.scale = LARGE;
      makeDraggable(item, this, {
        when: (touch) => !isMultiTouch(touch) && this.gameState === GameState.Playing,
        isRaised: true,
        onDrop: () => this.release(item),
      });
    }
  }

  /** Whoever holds a slot keeps it, wherever it is carried, until a wrong pair goes home. */
  private release(item: Node): void {
    for (const [index, slot] of this.containerNode.entries()) {
      if (this.pairNode[index] || !isCentreInside(item, slot)) continue;
      this.pairNode[index] = item;
      tween(
        item,
        to(0.2, { ...add(slot.position, LIFT), scale: FITTING }),
        call(() => inkNumber(item, WHITE)),
      );
    }
    this.judge();
  }

  private judge(): void {
    const [first, second] = this.pairNode;
    if (!first || !second) return;
    if (first.name === '1' && second.name === '5') this.solve({ start: 0.2, solved: 0.2, finished: 2 }, true);
    else this.sendBack([first, second]);
  }

  private sendBack(pair: readonly Node[]): void {
    this.gameState = GameState.Busy;
    for (const [index, item] of pair.entries()) {
      tween(
        item,
        to(0.2, { ...this.homes.of(item), scale: LARGE }),
        call(() => {
          inkNumber(item, BLUE);
          if (index === 1) this.slip({ onGrown: () => this.playOn() });
        }),
      );
    }
  }

  private playOn(): void {
    this.gameState = GameState.Playing;
    this.pairNode = [null, null];
  }
}

import { Homes, isTap, makeDraggable } from '../../component/gesture';
import { GameState, isMultiTouch, placeUnder, SelfContained } from '../../component/self-contained';
import { inkNumber } from '../../component/sums';
import { add, call, component, type Node, stopAll, type Touch, to, tween, vec } from '../../engine';

const [BLUE, WHITE] = ['#1f84fd', '#ffffff'];
/** The numbers are larger outside of the slots, for thumbs and eyes. */
const [LARGE, FITTING] = [1.45, 1];
/** A number lies so much above the middle of its slot. */
const LIFT = vec(0, 11);
/** Seconds from anywhere into a slot. */
const FLIGHT = 0.2;

/** Two digits make the answer, each in its own slot. They can be carried there, or tapped like keys. */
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
        onStart: () => this.take(item),
        onEnd: (touch) => this.release(item, touch),
      });
    }
  }

  /** Who takes a digit out of its slot frees it for another one. */
  private take(item: Node): void {
    stopAll(item);
    const slot = this.pairNode.indexOf(item);
    if (slot < 0) return;
    this.pairNode[slot] = null;
    item.scale = LARGE;
    inkNumber(item, BLUE);
  }

  private release(item: Node, touch: Touch): void {
    const under = placeUnder(item, this.containerNode, touch);
    if (!isTap(touch)) {
      this.fill(under, item);
      this.judge();
    } else if (under < 0) {
      this.fill(this.pairNode.indexOf(null), item);
      // A tapped number is seen in its slot before it counts.
      this.scheduleOnce(() => this.judge(), FLIGHT);
    } else this.homes.send(item);
  }

  /** A digit that lay there makes room. */
  private fill(index: number, item: Node): void {
    if (index < 0) return;
    const other = this.pairNode[index];
    if (other) {
      this.take(other);
      this.homes.send(other, FLIGHT);
    }
    this.pairNode[index] = item;
    tween(
      item,
      to(FLIGHT, { ...add(this.containerNode[index].position, LIFT), scale: FITTING }),
      call(() => inkNumber(item, WHITE)),
    );
  }

  private judge(): void {
    const [first, second] = this.pairNode;
    if (!first || !second || this.gameState !== GameState.Playing) return;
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

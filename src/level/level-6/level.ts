/*
 * Lets the player drag two bananas onto two plates and judges them once both plates are taken. At
 * loading it records where the bananas start and wires up the dragging; each drop then either
 * fills a place in pairData or sends the banana back. A banana found in pairData counts as served
 * and can't be dragged, so it never takes both places. After a wrong pair the places are emptied
 * and the round starts again.
 */
import { callKept, Homes, makeDraggable } from '../../component/gesture';
import { isCentreInside, isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, type Figure, type Node, sequence, to, tween } from '../../engine';

/** Where a banana lies on a plate. */
const ON_PLATE = -228;

/** Two bananas for two plates, and the one who shares them out says whose plate is whose. */
@component('kvorm_qev_level-6')
export class Level_6 extends SelfContained {
  bigBanana!: Node;
  smallBanana!: Node;
  /** What the one who shares has to say in the end. */
  endWordNode!: Node;
  /** "Mine" and "yours". */
  containerNode: Node[] = [];
  friends!: Figure;

  /** Which banana lies on whose plate. */
  private readonly pairData: { my: Node | null; you: Node | null } = { my: null, you: null };
  private startPos!: Homes;

  override onLoad(): void {
    const bananas = [this.bigBanana, this.smallBanana];
    this.startPos = new Homes(bananas);
    for (const banana of bananas) {
      callKept(banana, () => this.isServed(banana));
      makeDraggable(banana, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isServed(banana),
        isRaised: true,
        onDrop: () => this.release(banana),
      });
    }
  }

  private isServed(banana: Node): boolean {
    return this.pairData.my === banana || this.pairData.you === banana;
  }

  private release(banana: Node): void {
    const { pairData, containerNode } = this;
    // The prefab fixes this order: the gorilla's side first, the monkey's second.
    const [mine, yours] = containerNode;
    // A taken plate fails its test, so a second banana dropped there ends in the last branch and
    // goes back to its start.
    if (!pairData.my && isCentreInside(banana, mine)) {
      pairData.my = banana;
      banana.position = { x: mine.x, y: ON_PLATE };
    } else if (!pairData.you && isCentreInside(banana, yours)) {
      pairData.you = banana;
      banana.position = { x: yours.x, y: ON_PLATE };
    } else {
      banana.position = this.startPos.of(banana);
      return;
    }
    this.onClickSound();
    if (pairData.my && pairData.you) this.judge();
  }

  private judge(): void {
    // Both places are full and hold different bananas, so looking at one of them settles the pair.
    if (this.pairData.my === this.bigBanana) {
      this.friends.play('cheer');
      this.succeedWith(this.endWordNode, { start: 0.2, hold: 2.5 });
      return;
    }
    this.friends.play('protest');
    this.slip({ hold: 0.2, shrink: 0.2 });
    // Runs only after the 0.25 s way back. Until then both bananas still count as served, and a
    // drag in mid-flight is refused.
    const clear = call(() => Object.assign(this.pairData, { my: null, you: null }));
    this.startPos.send(this.bigBanana, 0.25);
    tween(this.smallBanana, sequence<Node>(to(0.25, this.startPos.of(this.smallBanana)), clear));
  }
}

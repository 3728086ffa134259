/*
 * Lets the player drag faces onto cards and wins once every face is placed. A drop runs release,
 * which looks for matching names that overlap and hands a match to settle; pairNode then bars that
 * face from further dragging.
 */
import { makeDraggable } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, type Node, to, tween } from '../../engine';

/** Each face belongs to what has happened: they bear the same names. */
@component('kvorm_qev_level-99')
export class Level_99 extends SelfContained {
  containerRootNode!: Node;
  goodsRootNode!: Node;

  /**
   * Indexed like the places: null while a place is free, else the face that took it.
   */
  pairNode: (Node | null)[] = [];
  matchAmount = 0;

  override start(): void {
    this.pairNode = this.containerRootNode.children.map(() => null);
    for (const item of [...this.goodsRootNode.children]) {
      makeDraggable(item, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isWin && !this.pairNode.includes(item),
        isRaised: true,
        onDrop: () => this.release(),
      });
    }
  }

  private release(): void {
    const items = [...this.goodsRootNode.children];
    for (const [index, place] of this.containerRootNode.children.entries()) {
      // A filled place is passed over, so a face that has settled isn't counted twice.
      if (this.pairNode[index]) continue;
      const item = items.find((each) => each.name === place.name && each.overlaps(place));
      if (item) this.settle(item, place, index);
    }
  }

  private settle(item: Node, place: Node, index: number): void {
    // Set before the tween starts, so the face can't be picked up during its 0.2 seconds of
    // travel.
    this.pairNode[index] = item;
    this.matchAmount++;
    this.onClickSound();
    tween(
      item,
      to(0.2, place.position),
      call(() => {
        item.setSiblingIndex(0);
        if (this.matchAmount === this.goodsRootNode.children.length)
          this.solve({ start: 0.5, solved: 0.2, finished: 2 }, true);
      }),
    );
  }
}

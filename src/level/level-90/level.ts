import { makeDraggable } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, type Figure, type Node, to, tween } from '../../engine';

/** Sums whose answers are no figures: an octopus is eight. */
@component('kvorm_qev_level-90')
export class Level_90 extends SelfContained {
  /** Holds the eight places, each named by its answer. */
  containerRootNode!: Node;
  /** Holds the answers, with the same names. */
  goodsRootNode!: Node;
  teacher!: Figure;

  /** What answers each sum. */
  private pairNode: (Node | null)[] = [];

  override start(): void {
    this.pairNode = this.containerRootNode.children.map(() => null);
    for (const tile of this.goodsRootNode.children) {
      makeDraggable(tile, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isWin,
        isRaised: true,
        onDrop: () => this.release(),
      });
    }
  }

  /** Every release counts the whole board anew. */
  private release(): void {
    this.onClickSound();
    const places = this.containerRootNode.children;
    const free = new Set(this.goodsRootNode.children);
    this.pairNode = places.map((place) => {
      const match = [...free].find((tile) => tile.name === place.name && tile.overlaps(place));
      if (match) free.delete(match);
      return match ?? null;
    });
    if (!this.pairNode.every(Boolean)) return;
    this.isWin = true;
    this.teacher.play('cheer');
    for (const [index, place] of places.entries()) {
      const arrive = call(() => index === 0 && this.succeed({ start: 0.5, solved: 0.2, finished: 2 }));
      tween(this.pairNode[index]!, to(0.2, place.position), arrive);
    }
  }
}

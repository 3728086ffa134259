import { ActionUtils } from '../../component/action-utils';
import { Homes, makeDraggable } from '../../component/gesture';
import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, type Figure, type Node, to, tween } from '../../engine';

/** A tile so near to another, in units, hides it. */
const HIDES = 60;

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
  private homes!: Homes;

  override start(): void {
    this.pairNode = this.containerRootNode.children.map(() => null);
    const tiles = this.goodsRootNode.children;
    this.homes = new Homes(tiles);
    for (const tile of tiles) {
      makeDraggable(tile, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isWin,
        isRaised: true,
        onDrop: () => this.release(tile),
      });
    }
  }

  /** What lay there already makes room. */
  private clearUnder(dropped: Node): void {
    for (const tile of this.goodsRootNode.children) {
      if (tile !== dropped && tile.distanceTo(dropped) < HIDES) this.homes.send(tile, 0.2);
    }
  }

  /** Every release counts the whole board anew. */
  private release(dropped: Node): void {
    this.onClickSound();
    this.clearUnder(dropped);
    const places = this.containerRootNode.children;
    const free = new Set(this.goodsRootNode.children);
    this.pairNode = places.map((place) => {
      const match = [...free].find((tile) => tile.name === place.name && tile.overlaps(place));
      if (match) free.delete(match);
      return match ?? null;
    });
    if (!this.pairNode.every(Boolean)) {
      if (places.every((place) => this.goodsRootNode.children.some((tile) => tile.overlaps(place))))
        this.doubt();
      return;
    }
    this.isWin = true;
    this.teacher.play('cheer');
    for (const [index, place] of places.entries()) {
      const arrive = call(() => index === 0 && this.succeed({ start: 0.5, solved: 0.2, finished: 2 }));
      tween(this.pairNode[index]!, to(0.2, place.position), arrive);
    }
  }

  /** All sums have an answer, and not all are right: she shakes her head. */
  private doubt(): void {
    const { node } = this.teacher;
    tween(node, ActionUtils.shackAction(0.4, 10));
    this.wrongAt(node);
  }
}

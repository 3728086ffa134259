import { SlotPair } from '../../component/slot-pair';
import { component, type Figure, type Node, type Point } from '../../engine';

/** A word of two halves, to be said with two emojis. It isn't about lunch. */
@component('kvorm_qev_level-85')
export class Level_85 extends SlotPair {
  /** Holds the emojis, named by numbers: "0" and "1" are the word. */
  goodsRootNode!: Node;
  /** The word, which shows in the end what it means. */
  sign!: Figure;

  protected readonly answer = ['0', '1'];

  protected get pieces(): readonly Node[] {
    return this.goodsRootNode.children;
  }

  protected override bring(emoji: Node, place: Point, slot: Node | null): void {
    super.bring(emoji, place, slot);
    if (slot) this.onClickSound();
  }

  protected onRight(): void {
    this.sign.play('serve');
    this.solve({ start: 0.5, solved: 0.2, finished: 2 }, true);
  }
}

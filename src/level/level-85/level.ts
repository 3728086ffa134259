import { Homes, makeDraggable } from '../../component/gesture';
import { GameState, isCentreInside, isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, type Figure, type Node, to, tween } from '../../engine';

/** A word of two halves, to be said with two emojis. It isn't about lunch. */
@component('kvorm_qev_level-85')
export class Level_85 extends SelfContained {
  /** Holds the emojis, named by numbers: "0" and "1" are the word. */
  goodsRootNode!: Node;
  /** The places of the first and the second half. */
  containerNode: Node[] = [];
  /** The word, which shows in the end what it means. */
  sign!: Figure;

  /** Which emoji holds each place. */
  private pairNode: (Node | null)[] = [null, null];
  private itemStartPos!: Homes;

  override onLoad(): void {
    const items = this.goodsRootNode.children;
    this.itemStartPos = new Homes(items);
    for (const item of items) {
      makeDraggable(item, this, {
        when: (touch) =>
          !isMultiTouch(touch) && this.gameState === GameState.Playing && !this.pairNode.includes(item),
        onDrop: () => this.release(item),
      });
    }
  }

  private release(item: Node): void {
    const { containerNode, pairNode } = this;
    const index = containerNode.findIndex((place, index) => !pairNode[index] && isCentreInside(item, place));
    if (index < 0) return;
    pairNode[index] = item;
    this.onClickSound();
    tween(item, to(0.2, containerNode[index].position));
    this.judge();
  }

  private judge(): void {
    const [first, second] = this.pairNode;
    if (!first || !second) return;
    if (first.name === '0' && second.name === '1') {
      this.gameState = GameState.Solved;
      this.sign.play('serve');
      this.succeed({ start: 0.5, solved: 0.2, finished: 2 }, true);
    } else this.refuse(first, second);
  }

  private refuse(first: Node, second: Node): void {
    this.gameState = GameState.Busy;
    const onGrown = () => {
      this.gameState = GameState.Playing;
      this.pairNode = [null, null];
    };
    this.itemStartPos.send(first, 0.2);
    tween(
      second,
      to(0.2, this.itemStartPos.of(second)),
      call(() => this.slip({ onGrown })),
    );
  }
}

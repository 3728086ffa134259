import { Homes, isTap, makeDraggable } from '../../component/gesture';
import { GameState, isMultiTouch, placeUnder, SelfContained } from '../../component/self-contained';
import { call, component, type Figure, type Node, type Touch, to, tween } from '../../engine';

/** Seconds from anywhere into a place. */
const FLIGHT = 0.2;

/**
 * A word of two halves, to be said with two emojis. It isn't about lunch. They can be carried to their places, or
 * tapped like keys.
 */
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
      const isFree = () => this.gameState === GameState.Playing && !this.pairNode.includes(item);
      makeDraggable(item, this, { when: (touch) => !isMultiTouch(touch) && isFree() });
      const release = (touch: Touch) => !isMultiTouch(touch) && this.release(item, touch);
      item.on('lift', release, this);
    }
  }

  private release(item: Node, touch: Touch): void {
    if (this.gameState !== GameState.Playing || this.pairNode.includes(item)) return;
    const tapped = isTap(touch);
    const index = tapped ? this.pairNode.indexOf(null) : placeUnder(item, this.containerNode, touch);
    if (index < 0) return;
    // What lay there makes room.
    const other = this.pairNode[index];
    if (other) this.itemStartPos.send(other, FLIGHT);
    this.pairNode[index] = item;
    this.onClickSound();
    tween(item, to(FLIGHT, this.containerNode[index].position));
    // What was tapped is seen in its place before it counts.
    if (tapped) this.scheduleOnce(() => this.judge(), FLIGHT);
    else this.judge();
  }

  private judge(): void {
    const [first, second] = this.pairNode;
    if (!first || !second || this.gameState !== GameState.Playing) return;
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

import { makeDraggable } from '../../component/gesture';
import { raise } from '../../component/outcome';
import { isCentreInside, isMultiTouch, SelfContained } from '../../component/self-contained';
import { audio, call, component, type Figure, type Node, type Sound, to, tween } from '../../engine';

/** Four computers for four decades. One that has found its own starts up. */
@component('kvorm_qev_level-88')
export class Level_88 extends SelfContained {
  /** Holds the computers, named "0" to "3" by their age; the oldest is "0". Each has a dark child "greeting". */
  goodsRootNode!: Node;
  /** The places of the decades, in their order, each with its plinth. */
  containerNode: Node[] = [];
  startUp!: Sound;
  /** The newest one. Its battery lasts as long as they do. */
  newest!: Figure;

  /** What stands in each place. */
  private readonly pairNode: (Node | null)[] = [null, null, null, null];

  override onLoad(): void {
    for (const item of this.goodsRootNode.children) {
      makeDraggable(item, this, {
        when: (touch) => !isMultiTouch(touch) && !this.isWin && !this.pairNode.includes(item),
        isRaised: true,
        onDrop: () => this.release(item),
      });
    }
  }

  private release(item: Node): void {
    raise(item);
    const index = Number(item.name);
    if (!isCentreInside(item, this.containerNode[index])) return;
    this.pairNode[index] = item;
    const arrive = call(() => {
      item.setSiblingIndex(-10);
      audio.playEffect(this.startUp);
      const greeting = item.child('greeting');
      if (greeting) greeting.active = true;
    });
    tween(item, to(0.2, this.containerNode[index].position), arrive);
    if (!this.pairNode.every(Boolean)) return;
    this.isWin = true;
    this.newest.play('empty');
    this.succeed({ start: 0.5, solved: 0.2, finished: 2 }, true);
  }
}

import { timeline } from '../../component/gesture';
import { offerGoods } from '../../component/goods';
import { QuietLevel } from '../../component/numbered-level';
import {
  audio,
  by,
  call,
  component,
  delay,
  forever,
  type Node,
  repeat,
  type Sound,
  stopAll,
  subtract,
  to,
  tween,
} from '../../engine';

/** Where the pointer ends at each blow, from the middle of the dream. */
const STRUCK = { x: -90, y: 26 };

/** Ming sleeps through the lesson. His dream is large, round and full of air. */
@component('kvorm_qev_level1289')
export class Level1289 extends QuietLevel {
  /** Asleep, and his teacher; and both afterwards. */
  human1!: Node;
  human2!: Node;
  human3!: Node;
  human4!: Node;
  pointer1!: Node;
  pointer2!: Node;
  bubble1!: Node;
  bubble2!: Node;
  drink!: Node;
  food!: Node;
  boomAudio!: Sound;

  override onLoad(): void {
    const { pointer1, bubble1 } = this;
    offerGoods([pointer1, this.drink, this.food], this, {
      clicks: true,
      isRaised: true,
      takes: (thing) => thing === pointer1 && thing.overlaps(bubble1) && this.burst(),
    });
    for (const node of [this.human1, this.human2]) node.on('end', this.wrongAt, this);
    this.bubbleAnim();
  }

  private bubbleAnim(): void {
    tween(this.bubble1, forever<Node>(to(1.5, { scale: 0.5 }), to(1, { scale: 1 }), delay(1)));
  }

  /** The pointer strikes three times; then he wakes, and then his teacher sees it. */
  private burst(): true {
    const { bubble1, pointer1, pointer2 } = this;
    this.isEnd = true;
    this.playBtnAudio();
    exchange(pointer1, pointer2);
    stopAll(bubble1);
    tween(bubble1, to(0.3, { scale: 1 }));
    timeline(this, {
      0.5: () => this.strike(),
      2: () => exchange(this.human2, this.human3),
      2.5: () => this.playRightAction(this.node, { x: 150, y: -430 }),
    });
    return true;
  }

  private strike(): void {
    const { pointer2 } = this;
    const way = subtract(pointer2.parent!.toLocal(this.bubble1.toWorld(STRUCK)), pointer2.position);
    const hit = by(0.1, way);
    tween(
      pointer2,
      repeat<Node>(2, hit, by(0.1, { x: -way.x, y: -way.y }), delay(0.2)),
      hit,
      call(() => {
        audio.playEffect(this.boomAudio);
        pointer2.active = false;
        exchange(this.bubble1, this.bubble2);
        tween(this.bubble2, delay(0.5), to(0.3, { opacity: 0 }));
        exchange(this.human1, this.human4);
      }),
    );
  }
}

const exchange = (gone: Node, come: Node): void => {
  gone.active = false;
  come.active = true;
};

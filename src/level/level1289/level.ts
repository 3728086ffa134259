import { Homes, makeDraggable } from '../../component/gesture';
import { NumberedLevel } from '../../component/numbered-level';
import { audio, component, forever, type Node, type Sound, to, tween } from '../../engine';

/** Ming sleeps through the lesson. His dream is large, round and full of air. */
@component('kvorm_qev_level1289')
export class Level1289 extends NumberedLevel {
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

  protected override readonly quakes = false;
  protected override readonly remindsOfHint = false;

  override onLoad(): void {
    const things = [this.pointer1, this.drink, this.food];
    const homes = new Homes(things);
    for (const thing of things) {
      makeDraggable(thing, this, {
        when: () => !this.isEnd,
        isRaised: true,
        onStart: () => this.playBtnAudio(),
        onEnd: () => this.release(thing, homes),
      });
    }
    for (const human of [this.human1, this.human2]) human.on('end', this.wrongAt, this);
    this.bubbleAnim();
  }

  private bubbleAnim(): void {
    tween(
      this.bubble1,
      forever<Node>(to(0.9, { scale: 1.12 }, 'sineInOut'), to(0.9, { scale: 0.92 }, 'sineInOut')),
    );
  }

  private release(thing: Node, homes: Homes): void {
    if (thing === this.pointer1 && thing.overlaps(this.bubble1)) {
      this.burst();
      return;
    }
    const isOffered = thing !== this.pointer1 && thing.overlaps(this.human1);
    if (isOffered) this.wrongAt(thing);
    homes.send(thing, 0.2);
  }

  private burst(): void {
    this.isEnd = true;
    audio.playEffect(this.boomAudio);
    for (const gone of [this.pointer1, this.bubble1, this.human1, this.human2]) gone.active = false;
    for (const come of [this.pointer2, this.bubble2, this.human3, this.human4]) come.active = true;
    this.scheduleOnce(() => this.playRightAction(this.node, { x: 188, y: -179 }), 0.8);
  }
}

import { isTap } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import { component, type Figure, type Node, stopAll, type Touch, to, tween } from '../../engine';

/** From here on the wall slides by itself, and so far it goes. */
const [FAR_ENOUGH, OPEN] = [-230, -370];
/** How far it opens at a tap on its handle. Let go beyond that, it slides on. */
const GIVES = 36;

/** A penguin is far too hot. No painting helps: the wall on which they hang is a sliding door. */
@component('kvorm_qev_level-219')
export class Level_219 extends LevelBase {
  /** The wall with its paintings. */
  touchNode!: Node;
  handle!: Node;
  loveDragon: Figure[] = [];
  penguin!: Node;
  /** What he says to paintings, and to all that is brought to him. */
  wish!: Node;

  override start(): void {
    this.regTouchEvent(
      this.touchNode,
      () => {
        stopAll(this.touchNode);
        this.onClickSound();
      },
      ({ delta }) => this.slide(delta.x),
      (touch) => this.letGo(touch),
    );
    for (const node of [this.node, this.penguin]) node.on('lift', this.offer, this);
  }

  private slide(way: number): void {
    if (!this.isGame) return;
    const { touchNode } = this;
    touchNode.x = Math.min(0, touchNode.x + way);
    if (touchNode.x < FAR_ENOUGH) this.open();
  }

  private open(): void {
    const { touchNode } = this;
    touchNode.offOwner(this);
    tween(touchNode, to(0.3, { x: OPEN }));
    this.scheduleOnce(() => this.comeHome(), 1);
    this.gameRight(2);
  }

  /**
   * Whoever only taps has chosen a painting. At its handle the wall gives a little, and so it does when somebody pulls in
   * vain: the paintings hang fast, and it goes one way only.
   */
  private letGo(touch: Touch): void {
    if (this.touchNode.x < -GIVES) this.open();
    else if (!isTap(touch) || this.handle.holds(touch.location)) this.give();
    else {
      this.touchNode.x = 0;
      this.showWrong(touch);
      remark(this.wish);
    }
  }

  private offer(touch: Touch): void {
    const isForHim = [touch.startLocation, touch.location].some((place) => this.penguin.holds(place));
    if (this.isGame && isForHim && !isTap(touch)) remark(this.wish);
  }

  private give(): void {
    tween(this.touchNode, to(0.12, { x: -GIVES }), to(0.25, { x: 0 }));
  }

  private comeHome(): void {
    this.playLikeAnimSound();
    for (const { node } of this.loveDragon) node.active = true;
  }
}

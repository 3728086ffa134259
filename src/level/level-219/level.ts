import { isTap } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { remark } from '../../component/remark';
import { component, type Figure, type Node, type Touch, to, tween } from '../../engine';

/** From here on the wall slides by itself, and so far it goes. */
const [FAR_ENOUGH, OPEN] = [-230, -370];

/** A penguin is far too hot. No painting helps: the wall on which they hang is a sliding door. */
@component('kvorm_qev_level-219')
export class Level_219 extends LevelBase {
  /** The wall with its paintings. */
  touchNode!: Node;
  loveDragon: Figure[] = [];
  penguin!: Node;
  /** What he says to paintings, and to all that is brought to him. */
  wish!: Node;

  override start(): void {
    this.regTouchEvent(
      this.touchNode,
      () => this.onClickSound(),
      ({ delta }) => this.slide(delta.x),
      (touch) => this.letGo(touch),
    );
    for (const node of [this.node, this.penguin]) node.on('lift', this.offer, this);
  }

  private slide(way: number): void {
    if (!this.isGame) return;
    const { touchNode } = this;
    touchNode.x = Math.min(0, touchNode.x + way);
    if (touchNode.x >= FAR_ENOUGH) return;
    touchNode.offOwner(this);
    tween(touchNode, to(0.3, { x: OPEN }));
    this.scheduleOnce(() => this.comeHome(), 1);
    this.gameRight(2);
  }

  /** Whoever only taps has chosen a painting. */
  private letGo(touch: Touch): void {
    if (!isTap(touch)) return;
    this.showWrong(touch);
    remark(this.wish);
  }

  private offer(touch: Touch): void {
    const isForHim = [touch.startLocation, touch.location].some((place) => this.penguin.holds(place));
    if (this.isGame && isForHim && !isTap(touch)) remark(this.wish);
  }

  private comeHome(): void {
    this.playLikeAnimSound();
    for (const { node } of this.loveDragon) node.active = true;
  }
}

import { LevelRules } from '../../component/level-base';
import { call, component, delay, type Node, to, tween } from '../../engine';

/** How far the man can move up in the queue, and from where he does so by himself. */
const [FAR, ENOUGH] = [150, 100];
/** How far the one behind him creeps when a finger comes. */
const SHY = 75;

/** A queue whose end can't be seen: its last man has to close the gap before him. */
@component('kvorm_qev_level-582')
export class Level_582 extends LevelRules {
  m1!: Node;
  /** Who stands behind him. */
  m2!: Node;

  isClicked = false;
  isMerge = false;
  private isHiding = false;

  override onLoad(): void {
    const { m1: lastMan, m2: snail } = this;
    lastMan.on('start', () => this.hold(), this);
    lastMan.on('move', ({ delta }) => this.push(delta.x), this);
    lastMan.on('lift', () => this.touchEnd2(), this);
    snail.on('end', () => (this.isMerge ? this.gameBase.gameRight() : this.hide()), this);
  }

  /** Who is seen too early creeps behind him for a while. */
  private hide(): void {
    const { m2: snail } = this;
    if (this.isHiding) return;
    this.isHiding = true;
    this.gameBase.onClickSound();
    const { x } = snail;
    const back = call(() => {
      this.isHiding = false;
    });
    tween(snail, to(0.15, { x: x + SHY }), delay(0.8), to(0.4, { x }), back);
  }

  private hold(): void {
    this.gameBase.onClickSound();
    this.isClicked = !this.isMerge;
  }

  /** Nobody steps back in a queue. */
  private push(way: number): void {
    const { m1: lastMan } = this;
    if (this.isClicked) lastMan.x = Math.min(FAR, lastMan.x + Math.max(0, way));
  }

  private touchEnd2(): void {
    const { m1: lastMan } = this;
    if (!this.isClicked) return;
    this.isClicked = false;
    if (lastMan.x <= ENOUGH) return;
    tween(
      lastMan,
      to(0.1, { x: FAR }),
      call(() => {
        this.isMerge = true;
      }),
    );
  }
}

import { makeDraggable } from '../../component/gesture';
import { remark } from '../../component/remark';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, delay, type Node, stopAll, to, tween } from '../../engine';

/** Seconds in which a thing goes where it belongs, and again in which it becomes a part of that. */
const SETTLES = 0.2;

/** Four ways to say it, if each thing finds what it goes into. */
@component('kvorm_qev_level-154')
export class Level_154 extends SelfContained {
  /** Its children take one thing each: the second letter of their names says which. */
  containerRootNode!: Node;
  /** Its children are called by one letter. */
  goodsRootNode!: Node;
  startImgNode!: Node;
  rightImgNode!: Node;
  heartNode!: Node;
  /** Whoever touches one of its children is wrong. */
  bg!: Node;
  /** What she says to a thing that is held under her nose. */
  thanks!: Node;

  /** What lies in which container. */
  readonly pairNode = new Map<Node, Node>();

  get matchAmount(): number {
    return this.pairNode.size;
  }

  override start(): void {
    for (const good of this.goodsRootNode.children) {
      makeDraggable(good, this, {
        isRaised: true,
        when: (touch) => !isMultiTouch(touch) && this.gameState === GameState.Playing && !this.isPlaced(good),
        onEnd: () => this.onRelease(good),
      });
    }
    for (const piece of this.bg.children) piece.on('end', this.wrongAt, this);
  }

  private isPlaced(good: Node): boolean {
    return [...this.pairNode.values()].includes(good);
  }

  private onRelease(released: Node): void {
    this.onClickSound();
    const goods = [...this.goodsRootNode.children];
    for (const container of this.containerRootNode.children) {
      if (this.pairNode.has(container)) continue;
      const good = goods.find(
        (each) => each.name === container.name[1] && !this.isPlaced(each) && each.overlaps(container),
      );
      if (good) this.place(good, container);
    }
    if (!this.isPlaced(released) && this.bg.children[0].holds(released.worldPosition)) remark(this.thanks);
  }

  private place(good: Node, container: Node): void {
    this.pairNode.set(container, good);
    this.isWin = this.matchAmount === this.goodsRootNode.children.length;
    good.setSiblingIndex(0);
    stopAll(good);
    tween(good, to(SETTLES, container.position), to(SETTLES, { opacity: 0 }));
    tween(
      container.child(0)!,
      delay(SETTLES),
      to(SETTLES, { opacity: 255 }),
      call(() => this.checkSolved()),
    );
  }

  private checkSolved(): void {
    if (this.gameState === GameState.Solved || this.matchAmount < this.goodsRootNode.children.length) return;
    this.gameState = GameState.Solved;
    this.scheduleOnce(() => this.celebrate(), 0.5);
  }

  private celebrate(): void {
    this.rightImgNode.active = true;
    this.startImgNode.active = false;
    this.heartNode.active = true;
    this.succeed({ start: 1.5, solved: 0.5, finished: 1.5 }, true);
  }
}

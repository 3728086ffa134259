import { isMultiTouch, SelfContained } from '../../component/self-contained';
import { component, type Node, type Touch } from '../../engine';

const HERO = 'hiddenHero';

/** A street full of people who wait for the bus. One of them flies home. */
@component('kvorm_qev_level-176')
export class Level_176 extends SelfContained {
  /** Everybody who can be tapped. */
  goodsRootNode!: Node;
  bigHiddenHeroNode!: Node;

  override start(): void {
    for (const each of this.goodsRootNode.children) each.on('start', this.touchStart, this);
  }

  private touchStart(touch: Touch): void {
    if (isMultiTouch(touch) || this.isWin) return;
    if (touch.currentTarget.name === HERO) {
      this.onClickSound();
      this.bigHiddenHeroNode.active = true;
      this.solve({ start: 1, solved: 0.2, finished: 2 }, true);
      return;
    }
    this.wrongAt(touch);
  }
}

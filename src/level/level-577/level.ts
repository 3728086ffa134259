import { CounterLevel } from '../../component/counter';
import { makeDraggable } from '../../component/gesture';
import { component, Layout, type Node } from '../../engine';

/** Cones to be counted. They can be carried about, and stand in rows once the number is right. */
@component('kvorm_qev_level-577')
export class Level_577 extends CounterLevel {
  /** Its children are the cones. */
  m!: Node;

  protected readonly answer = 8;

  override start(): void {
    super.start();
    const onEnd = () => this.gameBase.onClickSound();
    for (const cone of this.m.children) makeDraggable(cone, this, { onEnd });
  }

  protected override onRight(): void {
    this.m.get(Layout).enabled = true;
  }
}

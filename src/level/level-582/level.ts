import { isTap, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, type Node, to, tween } from '../../engine';

/** How far the man can move up in the queue. */
const FAR = 150;

/** A queue whose end can't be seen: its last man has to close the gap before him. */
@component('kvorm_qev_level-582')
export class Level_582 extends LevelRules {
  m1!: Node;
  /** Who stands behind him. */
  m2!: Node;

  override onLoad(): void {
    const { m1: lastMan, m2: snail } = this;
    lastMan.on('start', () => this.gameBase.onClickSound(), this);
    makeDraggable(lastMan, this, {
      axis: 'x',
      within: { left: 0, right: FAR },
      when: () => lastMan.x < FAR,
      onDrop: () => this.moveUp(),
      onEnd: (touch) => isTap(touch) && this.gameBase.showWrong(touch),
    });
    snail.on('end', () => this.pointOut(), this);
  }

  /** Once he is on his way, he closes the gap. */
  private moveUp(): void {
    const { m1: lastMan } = this;
    if (lastMan.x > 0) tween(lastMan, to(0.1, { x: FAR }));
  }

  /** Whoever has seen its feelers behind him needn't move him. */
  private pointOut(): void {
    tween(this.m1, to(0.2, { x: FAR }));
    this.gameBase.gameRight();
  }
}

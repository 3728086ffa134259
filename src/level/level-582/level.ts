import { isTap, makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, delay, type Node, stopAll, type Touch, to, tween } from '../../engine';

/** How far the man can move up in the queue. */
const FAR = 150;
/** So far he steps aside when he is asked. */
const ASIDE = 60;

/** A queue whose end can't be seen: its last man has to close the gap before him. */
@component('kvorm_qev_level-582')
export class Level_582 extends LevelRules {
  m1!: Node;
  /** Who stands behind him. */
  m2!: Node;
  /** Who stands before him. */
  ahead: Node[] = [];

  override onLoad(): void {
    const { m1: lastMan, m2: snail } = this;
    lastMan.on('start', () => this.gameBase.onClickSound(), this);
    makeDraggable(lastMan, this, {
      axis: 'x',
      within: { left: 0, right: FAR },
      when: () => lastMan.x < FAR,
      onStart: () => stopAll(lastMan),
      onDrop: () => this.moveUp(),
    });
    for (const person of [lastMan, ...this.ahead]) person.on('end', this.choose, this);
    snail.on('end', () => this.pointOut(), this);
  }

  /** Once he is on his way, he closes the gap. */
  private moveUp(): void {
    const { m1: lastMan } = this;
    if (lastMan.x > 0) tween(lastMan, to(0.1, { x: FAR }));
  }

  /** Whoever taps somebody has named them. The last man isn't wrong before anybody can see who is behind him. */
  private choose(touch: Touch): void {
    const { m1: lastMan } = this;
    if (this.isWin || !isTap(touch)) return;
    if (touch.currentTarget === lastMan && lastMan.x < FAR)
      tween(lastMan, to(0.2, { x: ASIDE }), delay(0.3), to(0.2, { x: 0 }));
    else this.wrongAt(touch);
  }

  /** Whoever has seen it behind him needn't move him. */
  private pointOut(): void {
    tween(this.m1, to(0.2, { x: FAR }));
    this.gameBase.gameRight();
  }
}

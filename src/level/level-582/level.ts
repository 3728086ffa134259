import { isTap } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { call, component, type Node, type Touch, to, tween } from '../../engine';

/** How far the man can move up in the queue, and from where he does the rest by himself. */
const [FAR, ENOUGH] = [150, 100];

/** A queue whose end can't be seen: its last man has to close the gap before him. */
@component('kvorm_qev_level-582')
export class Level_582 extends LevelRules {
  m1!: Node;
  /** Who stands behind him. */
  m2!: Node;
  /** Who stands before him. */
  ahead: Node[] = [];

  /** He has moved up, and stays there. */
  isMerge = false;

  override onLoad(): void {
    const { m1: lastMan, m2: snail } = this;
    lastMan.on('move', (touch) => this.moveUp(touch), this);
    lastMan.on('lift', () => this.closeGap(), this);
    snail.on('end', () => void (this.isMerge && this.gameBase.gameRight()), this);
    // Whoever taps somebody has named them.
    for (const person of this.ahead)
      person.on('end', (touch) => void (isTap(touch) && this.wrongAt(touch)), this);
  }

  /** Nobody in a queue goes back. */
  private moveUp({ delta }: Touch): void {
    const { m1: lastMan } = this;
    if (!this.isMerge) lastMan.x = Math.min(FAR, lastMan.x + Math.max(0, delta.x));
  }

  private closeGap(): void {
    const { m1: lastMan } = this;
    if (this.isMerge || lastMan.x <= ENOUGH) return;
    const stay = () => {
      this.isMerge = true;
    };
    tween(lastMan, to(0.1, { x: FAR }), call(stay));
  }
}

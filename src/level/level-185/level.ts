import { Homes, makeDraggable } from '../../component/gesture';
import { GameState, SelfContained } from '../../component/self-contained';
import { component, type Node, type Touch } from '../../engine';

/** An empty cell. The poster hangs over the answer. */
@component('kvorm_qev_level-185')
export class Level_185 extends SelfContained {
  /** The poster, and what it has to be clear of. */
  m1!: Node;
  m2!: Node;

  override start(): void {
    const homes = new Homes([this.m1]);
    makeDraggable(this.m1, this, {
      when: () => this.gameState !== GameState.Solved,
      onEnd: () => this.touchEnd(homes),
    });
  }

  private touchEnd(homes: Homes): void {
    const { m1, m2 } = this;
    this.onBtnSound();
    if (m1.overlaps(m2)) {
      homes.send(m1);
      return;
    }
    m1.active = false;
    this.solve({ start: 0.3, solved: 0.7, finished: 1 });
  }

  /** A tap on what looks like a way out, but is none. */
  oKbtn({ location }: Touch): void {
    const { errorNode } = this;
    if (this.gameState === GameState.Solved || !errorNode) return;
    errorNode.position = this.node.toLocal({ x: location.x, y: location.y - 45 });
    this.slipUncut();
  }
}

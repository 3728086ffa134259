import { Homes, makeDraggable } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { component, type Node, type Picture, type Sprite, type Touch } from '../../engine';

/** An empty cell. The poster hangs over the answer. */
@component('kvorm_qev_level-185')
export class Level_185 extends SelfContained {
  /** The poster, and the way out that it hides. */
  m1!: Node;
  m2!: Node;
  /** The guard's face, and how it looks at the sight. */
  face!: Sprite;
  astonished!: Picture;

  override start(): void {
    const { m1: poster } = this;
    const homes = new Homes([poster]);
    makeDraggable(poster, this, {
      when: () => !this.isWin,
      onDrop: () => this.touchEnd(homes),
    });
  }

  private touchEnd(homes: Homes): void {
    const { m1: poster, m2: hole } = this;
    this.onBtnSound();
    if (poster.overlaps(hole)) {
      homes.send(poster);
      return;
    }
    poster.active = false;
    this.face.frame = this.astonished;
    this.solve({ start: 0.3, solved: 0.7, finished: 1 });
  }

  /** A tap on what looks like a way out, but is none. */
  oKbtn({ location }: Touch): void {
    const { errorNode } = this;
    if (this.isWin || !errorNode) return;
    errorNode.position = this.node.toLocal({ x: location.x, y: location.y - 45 });
    this.slipUncut();
  }
}

import { OneStroke, type Tessivo3_Daub } from '../../component/tessivo3';
import { call, component, type Node, to, tween } from '../../engine';

/** A bird in a cage, and a cat on a lead. One stroke takes the cage away; the lead had better stay. */
@component('kvorm_qev_level-690')
export class Level_690 extends OneStroke {
  /** The cage and the lead, and their nodes. */
  d1!: Tessivo3_Daub;
  d3!: Tessivo3_Daub;
  m1!: Node;
  m3!: Node;
  /** What comes to nothing: the cat's dream. */
  undone!: Node;
  hideNodes: Node[] = [];
  /** The bird at large, with what it has to say. */
  done!: Node;
  tengman!: Node;
  bubble!: Node;

  protected get layers() {
    return { 1: this.d1, 3: this.d3 };
  }

  override reset(): void {
    const { m1: bars, m3: rope } = this;
    super.reset();
    bars.active = true;
    rope.active = true;
    this.done.active = false;
  }

  protected isEnough(): boolean {
    return this.curDaubPercent1 >= 0.8 && this.curDaubPercent3 <= 0.2;
  }

  protected show(): void {
    const { tengman, bubble, m1: bars, m3: rope } = this;
    bars.active = false;
    rope.active = true;
    this.d3.init(this.radius);
    tengman.opacity = 0;
    bubble.opacity = 0;
    tween(this.undone, to(0.2, { scale: 0.6 }));
    for (const node of this.hideNodes) tween(node, to(0.2, { opacity: 0 }));
    this.done.active = true;
    tween(
      tengman,
      to(0.6, { opacity: 255 }),
      call(() =>
        tween(
          bubble,
          to(0.6, { opacity: 255 }),
          call(() => this.finish()),
        ),
      ),
    );
  }
}

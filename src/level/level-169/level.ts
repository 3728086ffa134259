import { callTied } from '../../component/gesture';
import { colourQuestion } from '../../component/level';
import { LevelBase } from '../../component/level-base';
import { ClipPlayer, component, type Node, type Touch, to, tween } from '../../engine';
import { colours } from '../../look';

/** The blind never gets shorter; pulled further than this it unrolls to its whole length. */
const [SHORTEST, ENOUGH, WHOLE] = [30, 256, 500];

/** A sentence stands on a roller blind. Who wants to read it pulls. */
@component('kvorm_qev_level-169')
export class Level_169 extends LevelBase {
  /** The blind: its height is how far it is down. */
  curtain!: Node;
  /** The knob at its lower edge; its first child wiggles. */
  kouzi!: Node;

  /** What is printed above the lower edge. */
  print!: Node;

  private offsetY = 0;

  override start(): void {
    super.start();
    const { curtain, kouzi: knob } = this;
    this.offsetY = -curtain.height - knob.y;
    callTied(knob, () => [
      [curtain, ({ y }) => ({ height: -y - this.offsetY })],
      [this.print, 1],
    ]);
    for (const node of [curtain, knob]) node.on('move', this.pull, this);
    knob.on('start', () => this.still(), this);
  }

  override update(dt: number): void {
    super.update(dt);
    this.print.y = -this.curtain.height;
  }

  private still(): void {
    if (!this.isGame) return;
    this.onClickSound();
    const [loop] = this.kouzi.children;
    loop.getComponent(ClipPlayer)?.stop();
    loop.angle = 0;
  }

  private pull({ delta }: Touch): void {
    if (!this.isGame) return;
    const { curtain, kouzi: knob } = this;
    const height = Math.max(SHORTEST, curtain.height - delta.y);
    if (height <= ENOUGH) {
      curtain.height = height;
      knob.y = -height - this.offsetY;
      return;
    }
    tween(curtain, to(0.5, { height: WHOLE }));
    tween(knob, to(0.5, { y: -WHOLE - this.offsetY }));
    colourQuestion(this.node, colours.paper);
    this.gameRight();
  }
}

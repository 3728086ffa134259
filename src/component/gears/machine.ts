import { by, component, forever, type Node, to, tween } from '../../engine';
import { Gear2 } from './gear';

/** Seconds of a full turn of what the gears drive. */
const TURN = 3;

const turnForEver = (node: Node): void => void tween(node, forever(by(TURN, { angle: 360 })));

/** Gears drive a machine: once all have been seen to turn, they make room for what comes of it. */
@component('kvorm_qev_level-149')
export class Machine extends Gear2 {
  /** What shows at the win. */
  rightImg: Node[] = [];
  /** What vanishes then. The second one turns from the start. */
  maskNode: Node[] = [];
  /** What turns from the win on. */
  fanNode: Node | null = null;

  override start(): void {
    super.start();
    if (this.maskNode[1]) turnForEver(this.maskNode[1]);
  }

  protected override gameRight(): void {
    this.succeed({ start: 0.2, solved: 0.7, finished: 2, onShow: () => this.run() }, true);
  }

  private run(): void {
    if (this.fanNode) turnForEver(this.fanNode);
    for (const node of this.rightImg) tween(node, to(0.3, { opacity: 255 }));
    for (const node of this.maskNode) tween(node, to(0.1, { opacity: 0 }));
  }
}

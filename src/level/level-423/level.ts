import { DaubRules } from '../../component/daub-game';
import { component, type Node, type Touch } from '../../engine';

/** The brushes' radius. */
const RADIUS = 15;

/** Three fighters after a battle of pillows, in three clouds of feathers. One of them has nothing to complain about. */
@component('kvorm_qev_level-423')
export class Level_423 extends DaubRules {
  /** The winner is called "1". */
  boysNode: Node[] = [];

  /** So many clouds are gone. */
  times = 0;

  protected readonly thresholds = [0.5, 0.5, 0.5];
  protected override readonly drawableAtStart = [0, 1, 2];

  override start(): void {
    super.start();
    for (const brush of this.daubGame.daubs) brush.raduis = RADIUS;
    for (const boy of this.boysNode) boy.on('start', (touch) => this.choose(boy, touch), this);
  }

  protected override onFull(): void {
    this.times++;
  }

  private choose(boy: Node, touch: Touch): void {
    if (!this.gameBase.isGame) return;
    if (this.times < this.daubGame.daubs.length) {
      this.recall(touch);
      return;
    }
    if (boy.name !== '1') {
      this.wrongAt(touch);
      return;
    }
    this.gameBase.gameRight(0.5);
  }

  /** Nobody is the toughest before all are seen: who is still in feathers stirs, unless the finger rubs there. */
  private recall({ location }: Touch): void {
    const covered = this.daubGame.daubs.filter(({ node }) => node.active);
    if (covered.some((brush) => brush.checkCollision(location))) return;
    for (const { node } of covered) this.gameBase.shakeNode(node);
  }
}

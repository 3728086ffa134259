import { CircledLevel } from '../../component/detective';
import { component, type Node, Sprite, type Touch, to, tween } from '../../engine';

/** Two men call a boy home. The third says nothing, and has his hair, his mole and his other mitten. */
@component('kvorm_qev_level-80')
export class Level_80 extends CircledLevel {
  /** What the boy has of his father; and the father's own, in the same order. */
  evidence: Node[] = [];
  alike: Node[] = [];

  protected readonly needed = 3;

  override onLoad(): void {
    super.onLoad();
    const father = this.optionRootNode.child('B')!;
    for (const place of this.alike) place.on('start', (touch) => this.judge(touch, father), this);
  }

  protected override find(evidence: Node): void {
    super.find(evidence);
    const [circle] = this.alike[this.evidence.indexOf(evidence)].children;
    tween(circle.get(Sprite), to(0.4, { fillRange: 1 }));
  }

  /** Seen on the father, it is found as well. */
  protected override ask(touch: Touch): void {
    const seen = this.evidence[this.alike.indexOf(touch.currentTarget)];
    if (seen) this.find(seen);
    else super.ask(touch);
  }

  protected isRight(option: Node): boolean {
    return option.name === 'B';
  }
}

import { CircledLevel } from '../../component/detective';
import { takeBy } from '../../component/gesture';
import { component, type Node } from '../../engine';

/** Two men call a boy home. The third says nothing, and has his hair, his mole and his other mitten. */
@component('kvorm_qev_level-80')
export class Level_80 extends CircledLevel {
  /** What the boy has of his father; and where it shows on him, in the same order: a finger can take it there, too. */
  evidence: Node[] = [];
  alike: Node[] = [];

  protected readonly needed = 3;

  override onLoad(): void {
    super.onLoad();
    for (const [index, feature] of this.evidence.entries()) takeBy(feature, [this.alike[index]]);
  }

  protected isRight(option: Node): boolean {
    return option.name === 'B';
  }
}

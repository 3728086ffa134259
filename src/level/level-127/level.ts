import { PairingLevel } from '../../component/pairing';
import { component, type Node } from '../../engine';

/** Eight guests of a golden wedding, who have lost each other in the crowd. */
@component('kvorm_qev_level-127')
export class Level_127 extends PairingLevel {
  v1!: Node;
  v2!: Node;
  v3!: Node;
  v4!: Node;
  v5!: Node;
  v6!: Node;
  v7!: Node;
  v8!: Node;
  protected override readonly times = { fade: 0.4, wait: 0.2 };
  protected override readonly starAngle = 90;

  protected get pairs() {
    const { v1, v2, v3, v4, v5, v6, v7, v8 } = this;
    return [
      [v1, v2],
      [v3, v4],
      [v5, v6],
      [v7, v8],
    ] as const;
  }
}

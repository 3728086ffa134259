import { PairingLevel } from '../../component/pairing';
import { component, type Node, stopAll, to, tween } from '../../engine';

/** Five hats and five costumes for five guests of a party. */
@component('kvorm_qev_level-126')
export class Level_126 extends PairingLevel {
  v1!: Node;
  v2!: Node;
  v3!: Node;
  v4!: Node;
  v5!: Node;
  v6!: Node;
  v7!: Node;
  v8!: Node;
  v9!: Node;
  v10!: Node;
  /** The guests as they came, and as they go to the party, in the order of the pairs. Who stands nearest wears it. */
  plain: Node[] = [];
  dressed: Node[] = [];

  protected get pairs() {
    const { v1, v2, v3, v4, v5, v6, v7, v8, v9, v10 } = this;
    return [
      [v1, v2],
      [v3, v4],
      [v5, v6],
      [v7, v8],
      [v9, v10],
    ] as const;
  }

  protected override match(a: Node, b: Node, index: number): void {
    super.match(a, b, index);
    const waiting = this.plain.filter(({ active }) => active);
    const [nearest] = waiting.sort((one, other) => one.distanceTo(a) - other.distanceTo(a));
    nearest.active = false;
    const guest = this.dressed[index];
    const { scale } = guest;
    stopAll(guest);
    guest.put({ active: true, x: nearest.x, scale: scale * 0.7 });
    tween(guest, to(0.3, { scale }, 'backOut'));
  }
}

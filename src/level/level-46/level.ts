import { StoneGame } from '../../component/protect-men';
import { type Collider, component, hide, type Node, to, tween } from '../../engine';

/** He sleeps under a palm whose coconuts are ripe. A line from rock to box catches them. */
@component('kvorm_qev_level-46')
export class Level_46 extends StoneGame {
  protected override isHarmful({ tag }: Collider): boolean {
    return tag !== 0;
  }

  protected override hide(man: Node): void {
    tween(man, to(0.02, { opacity: 0 }), hide());
  }
}

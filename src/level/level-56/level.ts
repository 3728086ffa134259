import { StoneGame } from '../../component/protect-men';
import { component, normalized, scaled, subtract } from '../../engine';

/** How fast the ghost floats, in units a second. */
const SPEED = 170;

/** A boy runs, a ghost floats after him. It flies over every fence, but not into a house. */
@component('kvorm_qev_level-56')
export class Level_56 extends StoneGame {
  private isChasing = false;

  override onFirstDrawEnd(): void {
    this.isChasing = true;
  }

  override update(): void {
    const { stone, man } = this;
    if (!this.isChasing || !this.isGame) return;
    const way = subtract(man.node.worldPosition, stone.node.worldPosition);
    stone.linearVelocity = scaled(normalized(way), SPEED);
  }
}

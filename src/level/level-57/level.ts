import { StoneGame } from '../../component/protect-men';
import { type Collider, component } from '../../engine';

/** The one thing that he minds. */
const MOUSE = 1;
/** How fast it sets off, in units a second. */
const HURRY = 130;

/** A big man on a chair, and a mouse that comes down a board. */
@component('kvorm_qev_level-57')
export class Level_57 extends StoneGame {
  override onFirstDrawEnd(): void {
    this.stone.velocityX = -HURRY;
  }

  protected override isHarmful({ tag }: Collider): boolean {
    return tag === MOUSE;
  }
}

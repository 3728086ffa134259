import { PhysicsDrawGame } from '../../component/protect-men';
import { component } from '../../engine';

/** The tag of those who are after her pie. */
const RACCOON = 2;
/** Seconds after which all the snow has come down. */
const OVER = 5;

/** Snow slides off a roof. A shelter for her alone, and it drives the raccoons away. */
@component('kvorm_qev_level-87')
export class Level_87 extends PhysicsDrawGame {
  private isFalling = false;

  override onDrawEndCallBack(): void {
    super.onDrawEndCallBack();
    if (this.isFalling) return;
    this.isFalling = true;
    this.scheduleOnce(() => this.gameWrong(), OVER);
  }

  override onManTagNumZero(tag: number): void {
    if (tag === RACCOON) this.gameRight();
  }
}

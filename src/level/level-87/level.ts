import { reportLost } from '../../component/outcome';
import { PhysicsDrawGame } from '../../component/protect-men';
import { audio, call, component, type Sound, type Sprite, to, tween } from '../../engine';

/** The tag of those who are after her pie. */
const RACCOON = 2;
/** Seconds after which all the snow has come down. */
const OVER = 5;

/** Snow slides off a roof. A shelter for her alone, and it drives the raccoons away. */
@component('kvorm_qev_level-87')
export class Level_87 extends PhysicsDrawGame {
  /** Her pie. */
  pie!: Sprite;
  grabSound!: Sound;

  private isFalling = false;

  override onDrawEndCallBack(): void {
    super.onDrawEndCallBack();
    if (this.isFalling || !this.hasDrawnLine) return;
    this.isFalling = true;
    this.scheduleOnce(() => this.losePie(), OVER);
  }

  /** Under a roof for all of them, the raccoons are dry, too. And hungry. */
  private losePie(): void {
    const thief = this.mans.find(({ node, isDeath }) => !isDeath && node !== this.mans[0].node);
    if (!this.isGame || !thief) return;
    const pie = this.pie.node;
    pie.reparent(thief.node);
    audio.playEffect(this.grabSound);
    tween(pie, to(0.5, { x: 0, y: 56 }, 'quadOut'), call(reportLost));
  }

  override onManTagNumZero(tag: number): void {
    if (tag === RACCOON) this.gameRight();
  }
}

import { Pouring } from '../../component/pouring';
import { type Collider, component, host } from '../../engine';

/** So much fills a panda. */
const FULL = 50;
const BURST = 5;

/** Food pours down on the wrong side. Lines lead it into the bowl. */
@component('kvorm_qev_level-18')
export class Level_18 extends Pouring {
  protected readonly borderEvery = 1;
  protected readonly most = 80;
  protected readonly pourEvery = 0.12;

  protected pour(): void {
    for (let ball = 0; ball < BURST; ball++) this.drop(220 + host.random() * 100, 400 + host.random() * 100);
  }

  protected counts({ tag }: Collider): boolean {
    return this.isGame && tag === 1;
  }

  protected onBall(): void {
    if (this.ballNum >= FULL) this.gameRight();
  }
}

import { PouringHearts } from '../../component/pouring';
import { component, host, type Node } from '../../engine';

/** More than so many hearts thaw him. */
const ENOUGH = 90;
const BURST = 5;

/** A snowed-up man, and hearts that roll off him. */
@component('kvorm_qev_level-22')
export class Level_22 extends PouringHearts {
  startPosNode!: Node;
  /** As he was, and as he is then. */
  moods: readonly Node[] = [];

  protected readonly most = 120;
  protected readonly pourEvery = 0.2;

  protected pour(): void {
    const offset = host.random() * 600 - 300;
    for (let ball = 0; ball < BURST; ball++) {
      this.scheduleOnce(() => {
        this.dropHeart(offset + host.random() * 160 - 80, this.startPosNode.y);
      }, host.random());
    }
  }

  protected onBall(): void {
    if (this.ballNum <= ENOUGH || !this.isGame) return;
    const [cold, warm] = this.moods;
    cold.opacity = 0;
    warm.opacity = 255;
    this.gameRight();
  }
}

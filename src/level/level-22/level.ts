import { LoveBall, Pouring } from '../../component/pouring';
import { type Collider, component, host, type Node } from '../../engine';

/** More than so many hearts thaw him. */
const ENOUGH = 90;
const BURST = 5;

/** A snowed-up man, and hearts that roll off him. */
@component('kvorm_qev_level-22')
export class Level_22 extends Pouring {
  startPosNode!: Node;
  /** As he was, and as he is then. */
  moods: readonly Node[] = [];

  protected readonly borderEvery = 2;
  protected readonly most = 120;
  protected readonly pourEvery = 0.2;

  protected pour(): void {
    const offset = host.random() * 600 - 300;
    for (let ball = 0; ball < BURST; ball++) {
      this.scheduleOnce(() => {
        const heart = this.drop(offset + host.random() * 160 - 80, this.startPosNode.y).get(LoveBall);
        heart.setScale(0.5 + host.random() * 0.3);
        heart.isActive = false;
      }, host.random());
    }
  }

  protected counts({ node }: Collider, isInside: boolean): boolean {
    const ball = node.getComponent(LoveBall);
    if (!ball || ball.isActive === isInside) return false;
    ball.isActive = isInside;
    return true;
  }

  protected onBall(): void {
    if (this.ballNum <= ENOUGH || !this.isGame) return;
    const [cold, warm] = this.moods;
    cold.opacity = 0;
    warm.opacity = 255;
    this.gameRight();
  }
}

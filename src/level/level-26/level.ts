import { PouringHearts } from '../../component/pouring';
import { type ClipPlayer, call, component, host, type Node, to, tween } from '../../engine';

/** More than so many hearts fill a cap. */
const ENOUGH = 23;
const BURST = 2;

/** A street musician whom nobody hears. Hearts fall from a balcony, but beside his cap. */
@component('kvorm_qev_level-26')
export class Level_26 extends PouringHearts {
  startPosNode!: Node;
  cap!: Node;
  /** The cap, full. */
  cap1!: Node;
  /** What he makes of it. */
  wenhaos!: ClipPlayer;

  protected readonly most = 80;
  protected readonly pourEvery = 0.1;

  override onEnable(): void {
    this.cap.active = true;
    this.cap1.active = false;
    this.wenhaos.node.active = false;
  }

  protected pour(): void {
    const { x, y } = this.startPosNode;
    for (let ball = 0; ball < BURST; ball++) {
      this.scheduleOnce(() => {
        if (!this.isGame) return;
        this.dropHeart(x + host.random() * 200 - 100, y);
      }, host.random());
    }
  }

  protected onBall(): void {
    if (this.ballNum <= ENOUGH || !this.isGame) return;
    const hearts = this.loveBallList;
    this.loveBallList = [];
    this.cap.active = false;
    this.cap1.active = true;
    this.wenhaos.node.active = true;
    this.wenhaos.play();
    this.cleanAllLine();
    for (const heart of hearts) {
      tween(
        heart,
        to(0.5, { scale: 0 }),
        call(() => this.loveBallPool.put(heart)),
      );
    }
    this.gameRight();
  }
}

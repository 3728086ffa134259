import { LevelRules } from '../../component/level-base';
import { call, component, delay, type Node, to, tween } from '../../engine';

/** Seconds of a change from one picture to the next. */
const CHANGE = 0.3;

/** Which year is it? That depends on what hatches, and on how one looks at it. */
@component('kvorm_qev_level-451')
export class Level_451 extends LevelRules {
  touchNode!: Node;
  /** What is seen after each tap; only the first shows at the beginning. */
  stateNodes: Node[] = [];
  /** Turns when the last picture has appeared. */
  endNode!: Node;

  step = 0;
  /** A change is under way, or nothing more comes. */
  isAnim = false;

  override onLoad(): void {
    this.touchNode.on('start', this.goOn, this);
  }

  private goOn(): void {
    if (this.isAnim) return;
    const { stateNodes } = this;
    this.isAnim = true;
    this.step++;
    this.gameBase.playClickSound();
    if (this.step >= stateNodes.length) return;
    this.isWin = this.step === stateNodes.length - 1;
    tween(stateNodes[this.step - 1], to(CHANGE, { opacity: 0 }));
    tween(
      stateNodes[this.step],
      to(CHANGE, { opacity: 255 }),
      call(() => {
        this.isAnim = false;
        if (this.isWin) this.turn();
      }),
    );
  }

  private turn(): void {
    tween(
      this.endNode,
      delay(0.5),
      call(() => this.gameBase.playRightStarSound()),
      to(0.2, { angle: -90 }),
      call(() => this.gameBase.gameRight(1)),
    );
  }
}

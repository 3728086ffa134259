import { LevelRules } from '../../component/level-base';
import { ClipPlayer, clickLock, component, type Node } from '../../engine';

/** So often he changes before the audience wakes up. */
const CHANGES = 2;

/** The audience sleeps. The artist on the stage can do more than he shows. */
@component('kvorm_qev_level-467')
export class Level_467 extends LevelRules {
  /** The artist, the more he is tapped. */
  girl: Node[] = [];
  girlTouch!: Node;
  /** The audience; its clip wakes it up. */
  game!: Node;

  private clickTimes = 0;

  override start(): void {
    this.girlTouch.on('start', () => this.change(), this);
  }

  @clickLock(0.5)
  private change(): void {
    this.gameBase.onClickSound();
    this.clickTimes++;
    for (const [index, look] of this.girl.entries())
      look.active = index === Math.min(this.clickTimes, CHANGES);
    if (this.clickTimes !== CHANGES) return;
    this.game.getComponent(ClipPlayer)?.play();
    this.gameBase.gameRight(1);
  }
}

import { LevelRules } from '../../component/level-base';
import { component, type Node, Sprite } from '../../engine';

/** So many breaths it takes, and the seconds that each lasts. */
const [BREATHS, LASTS] = [3, 3];

/** A phone can't feel a breath. A finger does as well. */
@component('kvorm_qev_level-430')
export class Level_430 extends LevelRules {
  /** She with her hot soup, and in the wind. */
  girl0Node!: Node;
  girl1Node!: Node;
  aixinNode!: Node;

  private times = 0;
  private isAnim = false;

  override start(): void {
    this.girl0Node.on('start', this.blow, this);
  }

  private blow(): void {
    if (this.isAnim || this.times === BREATHS) return;
    this.times++;
    this.isAnim = true;
    this.show(true);
    if (this.times < BREATHS) {
      this.scheduleOnce(() => {
        this.isAnim = false;
        this.show(false);
      }, LASTS);
      return;
    }
    this.aixinNode.active = true;
    this.gameBase.gameRight(1);
  }

  private show(isWindy: boolean): void {
    this.girl0Node.get(Sprite).enabled = !isWindy;
    this.girl1Node.get(Sprite).enabled = isWindy;
  }
}

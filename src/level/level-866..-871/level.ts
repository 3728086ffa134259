import { LevelRules } from '../../component/level-base';
import { component, type Figure, type Label } from '../../engine';
import type { HitNut_GameMgr } from './game';
import { itemType, type NutKind } from './nuts';
import { nuts } from './words';

/** So many nuts of one kind for a hungry guest. */
@component('kvorm_qev_level-866')
export class Level_866 extends LevelRules {
  hnMgr!: HitNut_GameMgr;
  /** The jar's label: the goal, and what is counted. */
  targetTitle!: Label;
  typeTitle!: Label;
  type: NutKind = itemType.hetao;
  goalNum = 0;
  /** Seconds between the nuts. */
  queue: number[] = [];
  guest!: Figure;

  override onLoad(): void {
    const { hnMgr, type, goalNum } = this;
    this.targetTitle.string = String(goalNum);
    this.typeTitle.string = nuts[type].zh;
    hnMgr.init(type, goalNum, this.queue);
    hnMgr.gameWin = () => {
      this.guest.play('glad', 0);
      this.gameBase.gameRight(0.5);
    };
    hnMgr.gameFail = () => this.gameBase.showWrong(null, 0, true);
  }
}

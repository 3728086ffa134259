/*
 * Wires one tower game to its level. On start it hands the game its tower and limit, then turns
 * success into a cheer and a right answer, and failure into a wrong one.
 */
import { component, repeat, to, tween } from '../../engine';
import { LevelRules } from '../level-base';
import type { BuildingBlockGame, Tower } from './game';

/** A level with a tower of its own. */
@component('kvorm_qev_level-647')
export class TowerLevel extends LevelRules {
  buildingBlockGame!: BuildingBlockGame;
  tower: Tower = [];
  limit = 4;

  override start(): void {
    const game = this.buildingBlockGame;
    game.init(this.tower, this.limit);
    game.onSuccessCallBack = () => {
      this.cheer();
      this.gameBase.gameRight();
    };
    game.onFailCallBack = () => this.gameBase.showWrong();
  }

  /** The ball is proud of itself. */
  private cheer(): void {
    const [look] = this.buildingBlockGame.ball.children;
    // Each round takes 0.14 + 0.26 seconds, and the last step leads back to scale 1.
    tween(look, repeat(2, to(0.14, { scale: 1.3 }, 'quadOut'), to(0.26, { scale: 1 }, 'backOut')));
    this.gameBase.playRightStarSound();
  }
}

import { component } from '../../engine';
import { LevelRules } from '../level-base';
import type { HideAndSeek, HideConfig } from './hide-and-seek';

/** Seconds from a catch to the next attempt. */
const AGAIN = 1;

/** Hide and seek as a level: caught, the mouse tries again from the start. */
@component('HideLevel')
export class HideLevel extends LevelRules {
  hideandseek!: HideAndSeek;
  config!: HideConfig;

  override start(): void {
    const { gameBase, hideandseek } = this;
    hideandseek.onWinCallBack = () => gameBase.gameRight(1);
    hideandseek.onFailCallBack = () => {
      gameBase.showWrong();
      this.scheduleOnce(() => this.initGame(), AGAIN);
    };
    hideandseek.onTouchStartCallBack = () => gameBase.onClickSound();
    this.initGame();
  }

  private initGame(): void {
    // A run uses up its objects.
    this.hideandseek.init({ ...this.config, itemInfo: { ...this.config.itemInfo } });
  }
}

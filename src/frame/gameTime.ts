import { component } from '../engine';
import { EventSystem } from './eventSystem';
import { GameUtils } from './gameUtils';
import { LogUtils } from './logUtils';

/** Times are reported in tens of seconds, from 1 for less than ten to 13 for two minutes and more. */
const LAST_BUCKET = 13;

const pageOf = (level: number) => `Level_time_${GameUtils.getNumFromat(level, 3)}`;

/** Times each level and reports how long its first win took. It sits on the canvas of the game scene. */
@component('game_time')
export class GameTime extends EventSystem {
  isGamming = false;
  levelTimeCount = 0;
  curLevel = 0;

  override onLoad(): void {
    this.on('game-init', this.onGameInit);
    this.on('game-nextLevel', this.onGameNextLevel);
  }

  override update(dt: number): void {
    if (this.isGamming) this.levelTimeCount += dt;
  }

  onGameInit(level = this.curLevel): void {
    this.curLevel = level;
    this.levelTimeCount = 0;
    this.isGamming = true;
    LogUtils.log('[GameTime] 开始记录关卡时长');
    this.emit('gameTime-log', true, pageOf(level));
  }

  onGameNextLevel(_current: number, won: number): void {
    this.isGamming = false;
    LogUtils.log('[GameTime] 关卡时长', `${this.levelTimeCount.toFixed(2)}s`);
    // A sum of steps may fall just short of a full ten seconds.
    const tens = Math.floor(this.levelTimeCount / 10 + 1e-6);
    this.emit('gamelog', pageOf(won), Math.min(LAST_BUCKET, 1 + tens));
    this.emit('gameTime-log', false, pageOf(won));
  }
}

import { events, host } from '../engine';
import { Platform } from '../platform';

const STYLE = 'color:#F500FF';

/** Sends what the game counts to the host's analytics. */
export class GameLog {
  init(): void {
    events.on('gamelog', this.onGameLog, this);
    events.on('gameTime-log', this.onGameTimeLog, this);
    events.on('gameLevel-log', this.onGameLevelLog, this);
  }

  /** A sub-event that is given but empty counts as "0". */
  onGameLog(name: string, part: unknown = 'count'): void {
    const payload = JSON.stringify({ [`k_${part || '0'}`]: 1 });
    Platform.instance.gameLog(name, payload);
    host.log('log', `%c [GameLog] 事件打点: ${name}  子事件 ${payload}`, STYLE);
  }

  onGameTimeLog(isBegin: boolean, page: string): void {
    Platform.instance.gameTimePageLog(isBegin, page);
  }

  onGameLevelLog(level: number): void {
    Platform.instance.gameLevelLog(level);
    host.log('log', `%c [GameLog] **** 关卡打点: ${level} ****}`, STYLE);
  }
}

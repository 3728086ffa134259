import { Cfg, type ResultRow } from '../../config';
import { Data, VO } from '../../frame';
import { LevelGameCtrl } from '../level-game/ctrl';

/** The values of a page after a win. */
export class WonLevelVO extends VO {
  /** The won level's number in the present mode. */
  level = 0;
}

/** The record of a page after a win: which level was won, and what is said about it. */
export class WonLevelData extends Data<WonLevelVO> {
  override _vo = new WonLevelVO();

  /** What the game says of the level that was played, or of a level number where the page stands alone. */
  getConfigByLevel(level: number): ResultRow | null {
    const { data } = LevelGameCtrl;
    const levelID = Number(data.shownID || data.getLevelID(level));
    // The texts may arrive after the game has started: they are looked up when they are needed.
    return Cfg.Result.filter({ levelID }).pop() ?? null;
  }
  getGameLevel(): number {
    return this._vo.level;
  }
  setGameLevel(level: number): void {
    this._vo.level = level;
  }
}

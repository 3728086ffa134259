import { Cfg, type ResultRow } from '../../config';
import { Data, VO } from '../../frame';
import { GameData } from '../record';

/** What the game says after a win of a level number, in the map that was looked up last. */
export function winTextOf(level: number): ResultRow | null {
  const map = Cfg.findLevelMap(GameData.instance.getMapName().replace('LevelMap', ''));
  const levelID = map?.get(level)?.levelID;
  // The texts may arrive after the game has started: they are looked up when they are needed.
  const row = levelID === undefined ? undefined : Cfg.Result.filter({ levelID: Number(levelID) }).pop();
  return row ?? null;
}

/** The values of a page after a win. */
export class WonLevelVO extends VO {
  /** The won level's number in the present mode. */
  level = 0;
}

/** The record of a page after a win: which level was won, and what is said about it. */
export class WonLevelData extends Data<WonLevelVO> {
  override _vo = new WonLevelVO();

  getConfigByLevel(level: number): ResultRow | null {
    return winTextOf(level);
  }
  getGameLevel(): number {
    return this._vo.level;
  }
  setGameLevel(level: number): void {
    this._vo.level = level;
  }
}

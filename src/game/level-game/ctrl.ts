import type { LevelMapRow, TConfig } from '../../config';
import type { Node } from '../../engine';
import { Data, eLayer, Manager, opens, ResPath, VO } from '../../frame';
import { GameData } from '../record';

export class LevelGameVO extends VO {
  /** The hints paid for levels that are still unsolved, by the level's id. */
  paidTips: Record<string, number> = {};

  override saveField(): string[] {
    return ['paidTips'];
  }
}

export class LevelGameData extends Data<LevelGameVO> {
  override NAME = 'LevelGameData';
  override _vo = new LevelGameVO();
  /** The level on the screen, for those who picture it. */
  shownLevel: Node | null = null;
  /** The lower bar is there: not in the second layout, nor while the player is asked to rate the game. */
  hasButtons = true;
  /** The level on the screen was passed without its answer. */
  isSkipped = false;

  /** The levels of the present mode. */
  getMapCfg(): TConfig<LevelMapRow> {
    return GameData.instance.getLevelMapCfg();
  }
  getPaidTips(levelID: string): number {
    return this._vo.paidTips[levelID] ?? 0;
  }
  setPaidTips(levelID: string, count: number): void {
    if (count === this.getPaidTips(levelID)) return;
    if (count > 0) this._vo.paidTips[levelID] = count;
    else delete this._vo.paidTips[levelID];
    void this.saveData();
  }
  /** The id of what a level number shows, or "-1". */
  getLevelID(level: number): string {
    return this.getMapCfg().get(level)?.levelID ?? '-1';
  }
}

/** Opens the level runner, and closes it when the game goes home. */
export class LevelGameCtrl extends opens({
  path: ResPath.LevelGame,
  layer: eLayer.Scene,
  record: LevelGameData,
}) {
  override registerEventListener(): void {
    super.registerEventListener();
    this.on(ResPath.UIHome, this.onCloseLevelGame);
  }

  onCloseLevelGame(): void {
    Manager.UI.close(ResPath.LevelGame);
  }
}

import { Cfg, type GameModeRow } from '../../config';
import { Data, eLayer, opens, ResPath, VO } from '../../frame';
import { isPlayable } from '../modes';
import { switchNumber } from '../switches';

export class UIGameModeSelectVO extends VO {}

export class UIGameModeSelectData extends Data<UIGameModeSelectVO> {
  override NAME = 'UIGameModeSelectData';
  override _vo = new UIGameModeSelectVO();
  /** The listed rows by their modes. */
  config: Record<string, GameModeRow> = {};
  /** The listed modes in the order of the table. */
  cfgIndexArr: number[] = [];

  /** Lists the side modes that can be played and that the backend lets show. Runs at each opening, as tables and switches change. */
  override init(): void {
    const least = switchNumber('GameModeFlag');
    const rows = Cfg.GameMode.filter({ NewYearMode: '1' }).filter(
      ({ BMSFlag, GameModeID }) => BMSFlag >= least && isPlayable(GameModeID),
    );
    this.config = Object.fromEntries(rows.map((row) => [row.GameModeID, row]));
    this.cfgIndexArr = rows.sort((a, b) => a.id - b.id).map((row) => row.GameModeID);
  }
  getCfgByIndex(index: number): GameModeRow {
    return this.config[this.cfgIndexArr[index]];
  }
}

/** Opens the list of side modes. */
export class UIGameModeSelectCtrl extends opens({
  path: ResPath.UIGameModeSelect,
  layer: eLayer.Panel,
  record: UIGameModeSelectData,
}) {}

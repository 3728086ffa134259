import { Cfg, type MapRow, withPlace } from '../../config';
import { engine } from '../../engine';
import { Data, eLayer, flag, mapOf, opens, ResPath, VO } from '../../frame';
import { GameData } from '../../game';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { Item } from '../item';

export class UIHomeVO extends VO {
  /** The level just played and the one to come, as far as the map was told. */
  oldLevel = 0;
  curLevel = 0;
  /** Opening the map has brought a reward for the level just played. */
  hadReward = false;
  /** The levels whose rewards were given. */
  isRewardList: Record<number, boolean> = {};
  /** The role has walked to the newest level. */
  isEnterTopLevel = false;
  /** The item that was given last; 0 once the office was entered. */
  rewardItemID = 0;

  override saveField(): string[] {
    return ['isRewardList', 'isEnterTopLevel'];
  }
  override forms() {
    return { isRewardList: mapOf(flag) };
  }
}

export class UIHomeData extends Data<UIHomeVO> {
  override NAME = 'UIHomeData';
  override _vo = new UIHomeVO();

  private _config = new Map<number, MapRow>();
  private _configByMapID: Record<number, MapRow[]> = {};

  override init(): void {
    this.on('mapcount-update', this.readLevels);
    this.readLevels();
  }

  readLevels(): void {
    const player = GameData.instance;
    const levels = [...player.getLevelMapCfg().getAll().values()].map(withPlace);
    // Only the main series brings anything.
    const rows = player.isFirstGameMode() ? levels : levels.map((row): MapRow => ({ ...row, reward: [] }));
    this._config = new Map(rows.map((row) => [row.id, row]));
    this._configByMapID = {};
    for (const row of rows) (this._configByMapID[row.mapID] ??= []).push(row);
  }

  getConfigInfo(level: number): MapRow | undefined {
    return this._config.get(level);
  }
  getMapAllByMapID(): Record<number, MapRow[]> {
    return this._configByMapID;
  }
  getMapOneByMapID(id: number): MapRow[] {
    return this._configByMapID[id] ?? [];
  }
  getAllMapLen(): number {
    return Object.keys(this._configByMapID).length;
  }

  /** The level of the main series that brings an item first; 0 when none does. */
  getLevelOfItem(id: number): number {
    const rows = [...Cfg.LevelMap1001.getAll().values()].map(withPlace);
    return rows.find(({ reward }) => reward[0] === id)?.id ?? 0;
  }

  getCurLevel(): number {
    return this._vo.curLevel || GameData.instance.getCurLevel();
  }
  getHaveAdviser(): boolean {
    return IdleGameCtrl.data.getHaveAdviser();
  }

  /** Gives what a level brings, once; tells whether it did so now. */
  checkReward(level: number): boolean {
    const [item, count] = this.getConfigInfo(level)?.reward ?? [];
    if (item === undefined || count === undefined || this._vo.isRewardList[level]) return false;
    Item.addPlayerItem(item, count);
    this.emit(ResPath.UIItemReward, { itemID: item });
    this._vo.isRewardList[level] = true;
    this.emit('reward-item', item, count);
    this._vo.rewardItemID = item;
    Data.saveAllData();
    return true;
  }
}

/** Opens the map of the levels. */
export class UIHomeCtrl extends opens({ path: ResPath.UIHome, layer: eLayer.Default, record: UIHomeData }) {
  override registerEventListener(): void {
    super.registerEventListener();
    this.on('next-topLevel', () => void (UIHomeCtrl.data.vo.isEnterTopLevel = false));
    this.on('level-select', this.onLevelSelect);
    this.on(ResPath.IdleGame, () => void (UIHomeCtrl.data.vo.rewardItemID = 0));
  }

  override open(oldLevel = 0, curLevel = 0): void {
    const { data } = UIHomeCtrl;
    data.readLevels();
    Object.assign(data.vo, { oldLevel, curLevel, hadReward: this.giveRewards() });
    super.open();
  }

  /** Whoever came to a level by the map of the start scene may choose another one there. */
  private onLevelSelect(): void {
    if (engine.scene?.name === ResPath.StartScene) this.emit(ResPath.LevelGame);
  }

  /** Gives what the levels won so far bring, whichever way the player went on from them. */
  private giveRewards(): boolean {
    const { data } = UIHomeCtrl;
    // The first thing that a level brings is an adviser. Where nobody is, the office's record was lost: all comes again.
    if (!data.getHaveAdviser()) data.vo.isRewardList = {};
    const levels = Array.from({ length: GameData.instance.getTopLevel() }, (_, index) => index + 1);
    return levels.filter((level) => data.checkReward(level)).length > 0;
  }
}

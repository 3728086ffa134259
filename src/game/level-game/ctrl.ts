import type { LevelMapRow, TConfig } from '../../config';
import type { Node } from '../../engine';
import { count, Data, eLayer, Manager, mapOf, opens, ResPath, VO } from '../../frame';
import { Platform } from '../../platform';
import { RATING_ID, TOY_MODE } from '../modes';
import { SKIP_PRICE, TIPS_PRICE } from '../prices';
import { GameData } from '../record';

export class LevelGameVO extends VO {
  /** The hints that were paid, by the level's id: each is the player's for good. */
  paidTips: Record<string, number> = {};

  override saveField(): string[] {
    return ['paidTips'];
  }
  override forms() {
    return { paidTips: mapOf(count) };
  }
}

export class LevelGameData extends Data<LevelGameVO> {
  override NAME = 'LevelGameData';
  override _vo = new LevelGameVO();
  /** The id of what is played, or on its way: the map that named it may be another one meanwhile. */
  shownID = '';
  /** The level on the screen, for those who picture it. */
  shownLevel: Node | null = null;
  /** The stamina bar has the buttons of the level, as the switches said when the runner opened. */
  isBare = false;
  /** It stands in the runner's lower bar, which some layouts and levels hide. */
  videoButton: Node | null = null;
  /** The level map's line of what is played: the map may be swapped meanwhile, and a toy has an id of its own. */
  row: LevelMapRow | null = null;
  /** It has cost its point of stamina, or costs none. */
  isPaid = false;
  /** It was passed without its answer. */
  isSkipped = false;

  /** From now on this is played. */
  begin(row: LevelMapRow | null, isPaid: boolean): void {
    Object.assign(this, { row, isPaid, isSkipped: false });
  }

  /** The levels of the present mode. */
  getMapCfg(): TConfig<LevelMapRow> {
    return GameData.instance.getLevelMapCfg();
  }
  /** A hint is on offer. Neither toys nor the rating have an answer, and where there are no videos it takes coins. */
  get offersHelp(): boolean {
    const hasAnswer = this.shownID !== RATING_ID && GameData.instance.getGameMode() !== TOY_MODE;
    return hasAnswer && (Platform.instance.getHasVideos() || !this.isHintForVideo);
  }
  /** So is a skip, which takes more of them. */
  get offersSkip(): boolean {
    return this.offersHelp && (Platform.instance.getHasVideos() || GameData.instance.getKey() >= SKIP_PRICE);
  }
  /** Hints paid for what is played. */
  getTipNumber(): number {
    return this._vo.paidTips[this.shownID] ?? 0;
  }
  setTipNumber(count: number): void {
    this._vo.paidTips[this.shownID] = count;
    void this.saveData();
  }
  /** There is no hint yet, nor coins for one. */
  get isHintForVideo(): boolean {
    return this.getTipNumber() === 0 && GameData.instance.getKey() < TIPS_PRICE;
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

  /** Whoever comes back after a reload brings the level that is paid. */
  override open(paid: LevelMapRow | null = null): void {
    LevelGameCtrl.data.begin(paid, paid !== null);
    super.open();
  }

  onCloseLevelGame(): void {
    Manager.UI.close(ResPath.LevelGame);
  }
}

/*
 * Ranks the player among the rivals of a table by total gold, and remembers whether the player has
 * looked since the place last changed. Each `add-gold` rebuilds the whole list in memory; only a
 * new place is stored. The view reads the finished list and the player's own entry, which is the
 * same object as the one on the list.
 */
import { BigNum, Data, eLayer, eUITranstorm, opens, type ReadonlyBigNum, ResPath } from '../../frame';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { OpenedData, OpenedVO } from '../openedVO';
import { Tables } from '../tables';
import words from './words';

/** Somebody on the list. */
export interface RankItemData {
  /** 0 for the player. */
  id: number;
  name: string;
  gold: ReadonlyBigNum;
  iconID: string;
  /** The place, from 1. */
  rankIndex: number;
  isSelf: boolean;
}

export class UIRankVO extends OpenedVO {
  /** The player has looked since the place last changed. */
  isClickRank = false;
  currentRank = 0;
  rankList: RankItemData[] = [];
  myData: RankItemData | null = null;

  /**
   * The list and the player's entry aren't stored, as they can be rebuilt from the table and the
   * gold.
   */
  override saveField(): string[] {
    return ['isClickRank', 'currentRank', 'openNum'];
  }
}

export class UIRankData extends OpenedData<UIRankVO> {
  override NAME = 'UIRankData';
  override _vo = new UIRankVO();

  /** Places the player among the rivals; behind one who is exactly as rich. */
  updateRankList(): void {
    // The order of the table is kept, so it has to run from the richest down: the count below
    // serves as the place to cut.
    const rivals = [...Tables.Rank.getAll().values()].map(
      ({ id, name, money, unit, iconID }): RankItemData => ({
        id,
        name,
        gold: new BigNum(money, unit),
        iconID,
        rankIndex: 0,
        isSelf: false,
      }),
    );
    const me: RankItemData = {
      id: 0,
      name: words.me.zh,
      gold: IdleGameCtrl.data.getTotalGold(),
      iconID: 'richlist_000',
      rankIndex: 0,
      isSelf: true,
    };
    // With rivals at 500, 300 and 100 and the player at 300, two are at least as rich, so the
    // player is cut in at index 2 and gets place 3.
    const place = rivals.filter(({ gold }) => gold.gte(me.gold)).length;
    this._vo.rankList = [...rivals.slice(0, place), me, ...rivals.slice(place)];
    for (const [index, entry] of this._vo.rankList.entries()) entry.rankIndex = index + 1;
    this._vo.myData = me;
    this.setRank(me.rankIndex);
  }

  setRank(rank: number): void {
    // Gold comes in often. Without this return every coin would store all data and mark the place
    // as unseen.
    if (rank === this._vo.currentRank) return;
    this._vo.isClickRank = false;
    this._vo.currentRank = rank;
    Data.saveAllData();
  }

  getIsClickRank(): boolean {
    return this._vo.isClickRank;
  }
  setIsClickRank(isClicked: boolean): void {
    this._vo.isClickRank = isClicked;
    Data.saveAllData();
  }
  getRankList(): RankItemData[] {
    return this._vo.rankList;
  }
  getMyData(): RankItemData | null {
    return this._vo.myData;
  }
}

/** Opens the list of the rich, and keeps it up to date. */
export class UIRankCtrl extends opens({
  path: ResPath.UIRankView,
  layer: eLayer.Panel,
  effect: eUITranstorm.MoveBotToTop,
  showMask: true,
  record: UIRankData,
}) {
  override registerEventListener(): void {
    super.registerEventListener();
    this.on('add-gold', () => UIRankCtrl.data.updateRankList());
    this.on('rank-click', () => UIRankCtrl.data.setIsClickRank(true));
  }
}

/*
 * Fills one row of the list of the rich from an entry: place or medal, picture, name and gold. The
 * same component serves the rows that the list recycles and the player's own row below it, so each
 * update sets everything that an earlier entry may have changed.
 */
import { Component, component, events, type Label, type Picture, type Sprite } from '../../engine';
import { Manager, SoundItemData } from '../../frame';
import { SoundPath } from '../../game';
import { purse } from '../officeView';
import type { RankItemData } from './ctrl';

const LONGEST_NAME = 10;
const ME = '#83ecff';
const RICHEST = '#ffd9a8';
const OTHERS = '#ffffff';

/** A row of the list of the rich. */
@component('UIRankItem')
export class UIRankItem extends Component {
  rankingLabel: Label | null = null;
  iconSprite: Sprite | null = null;
  nameLabel: Label | null = null;
  moneyLabel: Label | null = null;
  /** The medals of the first three stand in the place of their number. */
  medalSprite: Sprite | null = null;
  medalSpriteFrame: Picture[] = [];

  onClick(): void {
    events.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }

  updateItem(entry: RankItemData | null | undefined): void {
    // The view may hand over an index beyond the list or a player without an entry; the row then
    // stays as it was.
    if (!entry) return;
    const { rankIndex, name, gold, iconID, isSelf } = entry;
    // Places 1 to 3 find a picture at index 0 to 2; place 4 finds nothing and shows its number.
    const medal = this.medalSpriteFrame[rankIndex - 1] ?? null;
    this.rankingLabel!.string = rankIndex;
    this.rankingLabel!.node.active = !medal;
    this.medalSprite!.node.active = medal !== null;
    this.medalSprite!.frame = medal;
    this.nameLabel!.string = name.slice(0, LONGEST_NAME);
    this.moneyLabel!.string = purse(gold);
    // The player's colour goes before that of the medals, even in first place.
    this.node.color = isSelf ? ME : medal ? RICHEST : OTHERS;
    Manager.Res.setSprite(`vipra3/ui/richlist/${iconID}`, this.iconSprite);
  }
}

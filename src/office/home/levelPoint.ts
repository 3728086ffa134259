import type { MapRow } from '../../config';
import { component } from '../../engine';
import { ScrollItem } from '../../frame';
import { GameData } from '../../game';
import { write } from '../../game/widget';
import { TAIL } from '../../look';
import { Item } from '../item';
import { GuideButton } from '../tables';
import { UIHomeCtrl } from './ctrl';

/** Left of it a level has its reward on the left: on the other side somebody may stand at the level before. */
const LEFT_POINT = -24;
const REWARD_ASIDE = 122;
const OPEN = '#ffffff';
const LOCKED = '#a3937a';

type Part =
  'Boss' | 'bossIcon' | 'IsPass' | 'itemReward' | 'lblMapName' | 'Lock' | 'picture' | 'tip' | 'Unlock';

/** A level on the map. */
@component('UIMapLevelPoint')
export class UIMapLevelPoint extends ScrollItem<Part> {
  data: MapRow | null = null;

  get level(): number {
    return this.data?.id ?? 0;
  }

  override registerEventListener(): void {
    this.on('uihome-open', this.updateView);
  }

  setData(row: MapRow): void {
    this.data = row;
    this.updateView();
    if (row.id === 1) this.emit('reg-guide', { id: GuideButton.firstLevel, node: this.node });
  }

  updateView(): void {
    if (!this.data) return;
    const { levelName, isSpecial, reward } = this.data;
    const next = GameData.instance.getTopLevel() + 1;
    const { Lock, IsPass, Unlock, Boss, bossIcon, itemReward } = this.dict;
    write(this, 'lblMapName', levelName);
    this.dict.lblMapName.color = this.level > next ? LOCKED : OPEN;
    Lock.active = this.level > next;
    IsPass.active = this.level < next;
    Unlock.active = this.level === next;
    Boss.active = Boolean(isSpecial) && this.level >= next;
    bossIcon.active = Boolean(isSpecial);
    const [item] = reward;
    itemReward.active = item !== undefined && !UIHomeCtrl.data.vo.isRewardList[this.level];
    if (item !== undefined && itemReward.active) this.showReward(item);
  }

  /** Beside the level, where neither the role nor a house stands; the bubble's tail points at the level. */
  private showReward(item: number): void {
    const { itemReward, tip, picture } = this.dict;
    const side = this.node.x < LEFT_POINT ? -1 : 1;
    itemReward.position = { x: side * REWARD_ASIDE, y: 0 };
    tip.put({ x: -side * (TAIL / 2), angle: -side * 90 });
    Item.setSpriteByItemID(item, picture);
  }
}

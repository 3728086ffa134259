import {
  Component,
  component,
  jumpTo,
  type Node,
  parallel,
  type Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';
import { EventSystem, Manager, ResPath, SoundItemData } from '../../frame';
import { GameData } from '../record';
import { SoundPath } from '../soundDefine';

/** What a slot of the start screen shows. */
export interface FansSlot {
  /** The role that stands there; 0 when the slot is empty. */
  id: number;
  isUnlock: boolean;
  /** The tint of the empty silhouette; the leading "#" may be missing. */
  colorHex: string;
  /** A fan has just been placed. */
  isAction: boolean;
}

/** Where a figure stands in its slot. */
const PLACE = { x: 0, y: -101 };
const ASIDE = 200;

/** One slot of the fans on display: a fan, an empty place, or the badge that recruits the next one. */
@component('FansDisplayItem')
export class FansDisplayItem extends Component {
  unlockNode: Node | null = null;
  lockNode: Node | null = null;
  /** The parts of an empty slot. */
  normalLock: Node | null = null;
  recruitLock: Node | null = null;
  itemDisplay: Sprite | null = null;
  itemShadow: Sprite | null = null;
  /** The figure that makes way for another one. */
  lastItemDisplay: Sprite | null = null;

  /** The slot's place, from 0; its owner sets it. */
  index = 0;
  itemID = -1;
  lastDisplayID = -1;
  colorHex = '#ffffff';
  isUnlock = false;
  canRecruit = false;
  /** The shown figure needs no entrance. */
  isAction = true;
  /** The owner asks for an entrance. */
  isActionEx = false;

  setData({ id, isUnlock, colorHex, isAction }: FansSlot): void {
    this.lastDisplayID = this.itemID;
    Object.assign(this, { itemID: id, isUnlock, colorHex, isActionEx: isAction });
    this.onReflesh();
  }

  /** Filled slots stand before empty ones; of those the first, which may recruit, stands before all others. */
  onReflesh(): void {
    const { unlockNode, lockNode, isUnlock, index } = this;
    if (unlockNode) unlockNode.active = isUnlock;
    if (lockNode) lockNode.active = !isUnlock;
    if (isUnlock) this.updateUnlock();
    else {
      this.isAction = false;
      this.updateLock();
    }
    if (this.node.parent) this.node.parent.zIndex = isUnlock ? index : -index;
  }

  updateUnlock(): void {
    const { itemID, lastDisplayID, lastItemDisplay } = this;
    if (!itemID) {
      this.isAction = false;
      return;
    }
    const isChanged = lastDisplayID !== -1 && lastDisplayID !== itemID;
    const enters = !this.isAction || (isChanged && this.isActionEx);
    this.draw(itemID, this.itemDisplay, enters);
    const leaves = enters && lastDisplayID > 0;
    if (lastItemDisplay) lastItemDisplay.node.active = leaves;
    if (leaves) this.leave(lastDisplayID);
  }

  updateLock(): void {
    const isNext = this.index === GameData.instance.getFansPlaceLen();
    this.canRecruit = isNext && GameData.instance.getFansRecruitLen() > 0;
    if (this.recruitLock) this.recruitLock.active = this.canRecruit;
    if (this.normalLock) this.normalLock.active = !this.canRecruit;
    if (this.itemShadow) this.itemShadow.node.color = `#${this.colorHex.replace('#', '')}`;
  }

  /** The next free slot recruits; all others lead to the gallery. */
  onClick(): void {
    EventSystem.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
    const isNext = this.index === GameData.instance.getFansPlaceLen();
    if (isNext && GameData.instance.recruitFans()) return;
    EventSystem.emit(ResPath.UIRole);
    EventSystem.emit('gamelog', 'Role_pannel_open');
  }

  private draw(id: number, display: Sprite | null, enters: boolean): void {
    if (!display) return;
    const { node } = display;
    show(display, id);
    node.put({ ...PLACE, opacity: 255 });
    if (!enters) return;
    this.isAction = true;
    node.put({ x: ASIDE, opacity: 0 });
    tween(node, parallel<Node>(to(0.5, { opacity: 255 }), jumpTo(0.5, PLACE, 50, 2)));
  }

  private leave(id: number): void {
    if (!this.lastItemDisplay) return;
    const { node } = this.lastItemDisplay;
    show(this.lastItemDisplay, id);
    node.put({ x: 0, opacity: 255 });
    tween(node, to(0.2, { x: -ASIDE, opacity: 0 }));
  }
}

/** Gives a sprite the small figure of a role. While that loads, the sprite's motions go on. */
function show(display: Sprite, role: number): void {
  stopAll(display.node);
  Manager.Res.getSprite('vipra3/ui/role/', String(role)).then(
    (picture) => {
      if (display.isValid) display.frame = picture;
    },
    () => {},
  );
}

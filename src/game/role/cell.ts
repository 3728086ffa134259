/*
 * Shows one fan and lets the player put them on stage or take them off. setData keeps the row and
 * calls updateView, which reads the count and the placement from GameData and then fills one of
 * two faces. The event 'fans-numChange' runs the same update, so a shadow can turn into a figure
 * while the gallery is open. The tick box changes the cell's own flag and the record together.
 */
import type { FansRoleRow } from '../../config';
import { Component, component, type Label, type Node, type Sprite } from '../../engine';
import { EventSystem, GameUtils, Manager, ResPath, SoundItemData } from '../../frame';
import '../fans/names';
import { GameData, MOST_PLACED } from '../record';
import { SoundPath } from '../soundDefine';
import words from './words';

/** A level alone gives the role, without a video. */
const BY_LEVEL = 1;

/** A fan in the gallery: a figure with its place on the stage, or the shadow of one who isn't there yet. */
@component('UIRoleScrollSubItem')
export class UIRoleScrollSubItem extends Component {
  unlockNode: Node | null = null;
  lockNode: Node | null = null;
  lblNameUnlock: Label | null = null;
  lblNameLock: Label | null = null;
  lockNormalNode: Node | null = null;
  lockVideoNode: Node | null = null;
  /** The tick of a fan who stands on display. */
  imgChoose: Sprite | null = null;
  itemDisplay: Sprite | null = null;
  itemShadow: Sprite | null = null;

  isUnlock = true;
  isChoose = false;
  itemData: FansRoleRow | null = null;

  override start(): void {
    EventSystem.on('fans-numChange', this.updateView, this);
    Manager.Res.setSprite('vipra3/ui/common/sp_js2', this.lockVideoNode?.child('imgVideo'));
  }
  override onDestroy(): void {
    // Takes off the listener from start, which would otherwise go on calling updateView for a
    // destroyed cell.
    EventSystem.offTarget(this);
  }

  setData(fan: FansRoleRow): void {
    this.itemData = fan;
    this.updateView();
  }

  updateView(): void {
    const { itemData: fan, unlockNode, lockNode } = this;
    // The event may come before setData has given a row, and then there is nothing to draw.
    if (!fan || !unlockNode || !lockNode) return;
    this.isChoose = GameData.instance.getFansIsPlace(fan.id);
    // One is enough: a count of 0 gives the shadow, 1 or more the figure.
    this.isUnlock = GameData.instance.getFansNum(fan.id) > 0;
    unlockNode.active = this.isUnlock;
    lockNode.active = !this.isUnlock;
    if (this.isUnlock) this.showFan(fan);
    else this.showShadow(fan);
  }

  private showFan({ id, roleName }: FansRoleRow): void {
    this.lblNameUnlock!.string = roleName;
    this.imgChoose!.node.active = this.isChoose;
    Manager.Res.setSprite(`vipra3/ui/role/${id}`, this.itemDisplay);
  }

  private showShadow({ id, roleName, getWay }: FansRoleRow): void {
    this.lblNameLock!.string = roleName;
    this.lockNormalNode!.active = getWay === BY_LEVEL;
    this.lockVideoNode!.active = getWay !== BY_LEVEL;
    Manager.Res.setSprite(`vipra3/ui/role_shadow/${id}`, this.itemShadow);
  }

  /** On stage, or off it. */
  onCheckBoxClick(): void {
    const player = GameData.instance;
    const isChosen = !this.isChoose;
    // Only a tick is limited, an untick passes even on a full stage. The return comes before the
    // flag and the record change, so the two still agree.
    if (isChosen && player.getFansPlaceLen() >= MOST_PLACED) {
      GameUtils.showText(words.full.zh);
      return;
    }
    this.isChoose = isChosen;
    this.imgChoose!.node.active = isChosen;
    if (isChosen) player.addFansPlaceID(this.itemData!.id);
    else player.subFansPlaceID(this.itemData!.id);
  }

  onBtnShowItemInfoClick(): void {
    const { id, getWay } = this.itemData!;
    EventSystem.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
    EventSystem.emit(ResPath.UIItemInfoTips, { id, type: getWay, isGet: this.isUnlock });
  }
}

import type { MapRow } from '../../config';
import {
  call,
  component,
  delay,
  engine,
  type Node,
  type Point,
  parallel,
  ScrollView,
  stopAll,
  to,
  tween,
} from '../../engine';
import { type ClickEntry, Manager, RecycleScroll, ResPath, TimeUtils } from '../../frame';
import { GameData } from '../../game';
import { clicks } from '../../game/widget';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { OfficeView } from '../officeView';
import { CASH, GuideButton, Tables } from '../tables';
import { UIHomeCtrl, type UIHomeData } from './ctrl';
import { UIMapItem } from './mapItem';

/** The height of a page. */
export const PAGE = 1334;

/** Seconds of a walk to the next level, and of the rest after it. */
const WALK = 1;
const REST = 0.5;
/** Seconds away from the office after which its button shows that money waits. */
const MONEY_WAITS = 300;
/** Where the role's feet are, above the middle of a point. */
const FEET = 132;

type Part =
  | 'btnClose'
  | 'btnIdleGame'
  | 'headIcon'
  | 'itemIcon'
  | 'MapScroll'
  | 'posFlag'
  | 'RewardEffect'
  | 'rewardItem'
  | 'Role'
  | 'sz';

/** The map of the levels. The role walks it, and the office is a tap away. */
@component('UIHomeView')
export class UIHomeView extends OfficeView<Part> {
  /** The role walks. */
  isAction = false;
  /** The flag at the edge may show where the role is. */
  isShowPosFlag = true;
  /** A level was chosen: the map goes as soon as it can. */
  private isLeft = false;

  private get data(): UIHomeData {
    return UIHomeCtrl.data;
  }
  private get mapScroll(): RecycleScroll {
    return this.dict.MapScroll.getComponent(RecycleScroll)!;
  }
  private get scroll(): ScrollView {
    return this.dict.MapScroll.getComponent(ScrollView)!;
  }

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onBtnCloseClick,
      btnIdleGame: this.onBtnIdleGameClick,
      posFlag: this.onPosFlagClick,
    });
  }

  override registerEventListener(): void {
    this.on('itemReward-close', this.onItemRewardClose);
    this.on('guide-begin', this.onGuideBegin);
    this.on('guide-end', () => void (this.scroll.enabled = true));
    // An office that got lost on its way leaves the player here.
    this.on('enter-idle', () => UIHomeCtrl.instance.close(false));
    this.emit('reg-guide', { id: GuideButton.idleGame, node: this.dict.btnIdleGame });
  }

  override onLoadComplete(): void {
    const list = this.mapScroll;
    list.onItemRender = (index, node) => this.onItemRender(index, node);
    list.onItemFinish = () => this.scrollToRole();
    list.onScrollingCallBack = () => this.updatePosFlag();
    list.getContent().add(this.dict.Role);
  }

  override onOpen(): void {
    this.isLeft = false;
    // A short map goes on until the screen is full.
    this.mapScroll.numItems = Math.max(this.data.getAllMapLen(), Math.ceil(this.node.height / PAGE));
    this.placeRole(!this.data.vo.hadReward);
    this.updateIdleButton();
    this.emit('uihome-open');
    this.scrollToRole();
  }
  /** Whoever walks on into a level only passes through. */
  override onOpenCallBack(): void {
    if (!this.isAction) this.emit('enter-map');
  }
  override onDisable(): void {
    this.rest();
  }

  onItemRender(index: number, node: Node): void {
    const page = node.getComponent(UIMapItem)!;
    page.index = index;
    page.onLevel = (level) => this.onLevelClick(level);
    page.setData(this.data.getMapOneByMapID(index + 1), this.mapScroll.numItems);
  }

  // ---- Ways out ----------------------------------------------------------------------------------------

  private onLevelClick(level: number): void {
    // The map still stands while the office comes.
    if (this.isAction || IdleGameCtrl.data.getIsIdleGame()) return;
    if (level <= GameData.instance.getTopLevel() + 1) this.enterLevel(level);
  }

  private enterLevel(level: number): void {
    this.isLeft = true;
    GameData.instance.setCurLevel(level);
    this.emit(ResPath.LevelGame);
    void UIHomeCtrl.instance.close(false);
  }

  private onBtnIdleGameClick(): void {
    if (this.isLeft) return;
    this.click();
    this.rest();
    this.emit(ResPath.IdleGame);
  }

  /** Home: a start screen that lies behind the map still shows how far the player was before. */
  private onBtnCloseClick(): void {
    this.click();
    engine.loadScene(ResPath.StartScene);
  }

  // ---- The role ----------------------------------------------------------------------------------------

  /** The level at which the role stands: the next one to play. */
  private get target(): number {
    const player = GameData.instance;
    return Math.min(player.getTopLevel() + 1, player.getMaxLevel());
  }

  /** A level's place in the list's content, whose upper edge is 0. */
  private placeOf({ mapID, levelPoint: [x, y] }: MapRow): Point {
    return { x, y: y + PAGE * (mapID - 1) - PAGE * this.mapScroll.numItems + PAGE / 2 };
  }
  private standingAt(row: MapRow): Point {
    const { x, y } = this.placeOf(row);
    return { x, y: y + FEET };
  }

  /** The first time after a win the role walks to the new level, and in; not before a reward is collected. */
  private placeRole(canWalk = true): void {
    const { oldLevel, isEnterTopLevel } = this.data.vo;
    const { Role, sz } = this.dict;
    const [from, row] = [this.data.getConfigInfo(this.target - 1), this.data.getConfigInfo(this.target)];
    const isNew =
      oldLevel === GameData.instance.getTopLevel() &&
      oldLevel !== this.data.getCurLevel() &&
      !isEnterTopLevel;
    sz.active = true;
    if (!row) return;
    stopAll(Role);
    this.isAction = false;
    if (isNew && from && canWalk) this.walk(from, row);
    else Role.position = this.standingAt(isNew && from ? from : row);
  }

  private walk(from: MapRow, row: MapRow): void {
    const { Role, sz } = this.dict;
    this.isAction = true;
    sz.active = false;
    Role.position = this.standingAt(from);
    tween(
      Role,
      to(WALK, this.standingAt(row), 'sineInOut'),
      delay(REST),
      call(() => this.arrive()),
    );
  }

  /** Whoever leaves the map goes nowhere on it any more. */
  private rest(): void {
    const { Role, rewardItem, RewardEffect } = this.dict;
    const row = this.data.getConfigInfo(this.target);
    stopAll(Role);
    stopAll(rewardItem);
    RewardEffect.active = false;
    if (this.isAction && row) Role.position = this.standingAt(row);
    this.isAction = false;
  }

  private arrive(): void {
    const { vo } = this.data;
    this.isAction = false;
    this.dict.sz.active = true;
    vo.isEnterTopLevel = true;
    if (!vo.hadReward) this.enterLevel(this.target);
  }

  private scrollToRole(seconds = 0): void {
    const row = this.data.getConfigInfo(this.target);
    if (!row) return;
    this.isShowPosFlag = false;
    this.scroll.scrollToOffset({ x: 0, y: -this.placeOf(row).y - this.node.height / 2 }, seconds);
    this.updatePosFlag();
  }

  /** A flag at the edge of the screen, as long as the role is beyond it. */
  private updatePosFlag(): void {
    const { Role, posFlag, headIcon } = this.dict;
    const half = Math.floor(this.node.height / 2);
    const { x, y } = this.node.toLocal(Role.worldPosition);
    const isAbove = y > half;
    const isOut = isAbove || y + Role.height * Role.scaleY < -half;
    if (!isOut) this.isShowPosFlag = true;
    posFlag.active = isOut && this.isShowPosFlag;
    if (!isOut) return;
    const way = isAbove ? 1 : -1;
    posFlag.position = { x, y: way * (half - Math.floor(posFlag.height / 2)) };
    posFlag.scaleY = way;
    headIcon.scaleY = way;
  }

  private onPosFlagClick(): void {
    this.click();
    this.scrollToRole(0.5);
  }

  // ---- The office --------------------------------------------------------------------------------------

  private updateIdleButton(): void {
    const { btnIdleGame, itemIcon } = this.dict;
    const away = TimeUtils.instance.getServerTime() - IdleGameCtrl.data.getIdleOfflineTime();
    const item = this.data.vo.rewardItemID || (away > MONEY_WAITS ? CASH : 0);
    btnIdleGame.active = this.data.getHaveAdviser();
    itemIcon.active = item !== 0;
    if (item) Manager.Res.setSprite(`vipra3/ui/icon/${Tables.Item.get(item)!.smallIcon}`, itemIcon);
  }

  /** What was won flies to the office. */
  private onItemRewardClose(item: number, place: Point, icon: string): void {
    this.updateIdleButton();
    const { RewardEffect, rewardItem, itemIcon } = this.dict;
    RewardEffect.active = true;
    stopAll(rewardItem);
    rewardItem.scale = 1;
    rewardItem.worldPosition = place;
    Manager.Res.setSprite(`vipra3/ui/item/${icon}`, rewardItem);
    const end = RewardEffect.toLocal(itemIcon.worldPosition);
    tween(
      rewardItem,
      delay(0.3),
      parallel<Node>(to(1, { x: end.x, y: end.y }, 'backIn'), to(1, { scale: 0.3 })),
      call(() => {
        RewardEffect.active = false;
        this.placeRole();
        this.emit('reward-effend', item);
      }),
    );
  }

  // ---- The guide ---------------------------------------------------------------------------------------

  private onGuideBegin(group: number): void {
    this.dict.sz.active = false;
    if (group === 1) this.scroll.enabled = false;
  }
}

/*
 * Shows the side modes that UIGameModeSelectData lists and enters the one that is tapped. Loading
 * sets the list's callbacks, adapts the layout on OPPO and then fills the list; a mapcount-update
 * event fills it again. Cells and taps both go by index into the data's cfgIndexArr, so list and
 * data have to change together.
 */
import { component, engine, type Node, Widget } from '../../engine';
import { type ClickEntry, RecycleScroll, ResPath, View } from '../../frame';
import { Platform } from '../../platform';
import { GameData } from '../record';
import { comeIn, TITLE_LINE } from '../widget';
import { UIGameModeSelectCtrl } from './ctrl';
import { UIGameModeItem } from './item';

/** The bar on OPPO has a second line, for the stamina, and leaves the list's first cells a little room. */
const OPPO_BAR = 180;
/**
 * Replaces the 0.9 that the prefab gives the currency bar.
 */
const OPPO_STAMINA = 0.8;

type Part = 'barEdge' | 'barGround' | 'btnClose' | 'Currency' | 'GameModeScroll' | 'lblTitle';

/** Lists the side modes; a tap enters one. */
@component('UIGameModeSelectView')
export class UIGameModeSelectView extends View<Part> {
  override clickHandlers(): ClickEntry[] {
    return [[this.dict.btnClose, () => this.onClose(), this]];
  }

  override registerEventListener(): void {
    this.on('mapcount-update', this.showModes);
  }

  private get list(): RecycleScroll {
    return this.dict.GameModeScroll.get(RecycleScroll);
  }

  /**
   * The callbacks and the OPPO borders are set before showModes, because the new item count makes
   * the list ask for its cells.
   */
  override onLoadComplete(): void {
    const { list } = this;
    list.onItemRender = (index, node) => this.onItemRender(index, node);
    list.onItemClick = (index) => this.onItemClick(index);
    const platform = Platform.instance;
    if (platform.getIsOppo()) this.layOutOppo(list);
    this.showModes();
    if (platform.getIsOppo() || platform.getIsQQ()) platform.showBannerAd();
    comeIn(list.node);
  }

  /** Again when the table changes. */
  private showModes(): void {
    // The data is rebuilt before the count is set, since rendering looks up its rows there.
    const { data } = UIGameModeSelectCtrl;
    data.init();
    this.list.numItems = data.cfgIndexArr.length;
  }

  onItemRender(index: number, node: Node): void {
    const { GameModeID, Desc } = UIGameModeSelectCtrl.data.getCfgByIndex(index);
    const item = node.get(UIGameModeItem);
    item.index = index;
    item.setData(GameModeID, Desc);
  }

  /**
   * The mode is stored before the scene loads, so that the game scene finds the chosen one.
   */
  onItemClick(index: number): void {
    GameData.instance.setGameMode(UIGameModeSelectCtrl.data.cfgIndexArr[index]);
    engine.loadScene(ResPath.GameScene);
  }

  /** The host covers the upper edge, and has a banner at the lower one. */
  private layOutOppo(list: RecycleScroll): void {
    const { barEdge, barGround, btnClose, Currency, GameModeScroll, lblTitle } = this.dict;
    // Keeps the bar's upper edge where it was and lets it grow downwards. If TITLE_LINE were 100,
    // y would be -40 and the bar would reach from 50 to -130, and -130 is also where barEdge goes.
    barGround.put({ height: OPPO_BAR, y: (TITLE_LINE - OPPO_BAR) / 2 });
    barEdge.y = TITLE_LINE / 2 - OPPO_BAR;
    lblTitle.y = -28;
    btnClose.x = -183.713;
    Currency.scale = OPPO_STAMINA;
    this.hold(btnClose, { top: 50 });
    this.hold(Currency, { top: 126 });
    this.hold(GameModeScroll, { top: 170.66, bottom: 59.34 });
    list.borderTop = 25;
  }

  /**
   * Uses the node's Widget or adds one, and overwrites only the margins given: btnClose gets a new
   * top and keeps its others.
   */
  private hold(node: Node, margins: Partial<Widget>): void {
    Object.assign(node.getComponent(Widget) ?? node.addComponent(Widget), margins);
  }
}

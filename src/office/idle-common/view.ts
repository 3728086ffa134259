/*
 * Shows the gold and the global multiplier, and turns taps on the tabs into changes of page.
 * Events tell when a number has changed, and its value is then read from IdleGameCtrl.data. Page
 * changes go through showPage, which lines them up on one promise chain; choose then sets
 * pageIndex, lights the tab and emits the path of the page. Going to the map is one-way: isLeft is
 * set, the bar closes, and further taps on tabs are ignored.
 */
import {
  audio,
  clickLock,
  component,
  type Node,
  type Picture,
  Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';
import {
  BigNum,
  type ClickEntry,
  Global,
  Manager,
  type ReadonlyBigNum,
  ResPath,
  type ViewPath,
} from '../../frame';
import { GameData } from '../../game';
import { clicks, write } from '../../game/widget';
import { coin } from '../../sound';
import { UIAdviserCtrl } from '../adviser/ctrl';
import { UIHomeCtrl } from '../home/ctrl';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { UIOfficeCtrl } from '../office/ctrl';
import { figure, OfficeView, purse } from '../officeView';
import { UIRankCtrl } from '../rank/ctrl';
import { GuideButton } from '../tables';
import { UIIdleGameCommonCtrl } from './ctrl';

/**
 * The numbers are keys of uiPathList and buttonList. None has no entry in either, so it lights no
 * tab and opens no page.
 */
export enum eCommonPage {
  None = -1,
  Map = 0,
  Adviser = 1,
  Office = 2,
  Rank = 3,
}

/**
 * Map gets another name here so that it does not hide the built-in Map.
 */
const { Map: MapPage, Adviser, Office, Rank, None } = eCommonPage;

/** After so many seconds without progress in the office, the map has a red dot. */
const REMIND_AFTER = 60;

/** The screens that the tabs open. */
const uiPathList: Record<number, ViewPath> = {
  [MapPage]: ResPath.UIHome,
  [Adviser]: ResPath.UIAdviser,
  [Office]: ResPath.UIOffice,
  [Rank]: ResPath.UIRankView,
};

type Part =
  | 'btnAdviser'
  | 'btnGlobalMultHelp'
  | 'btnMap'
  | 'btnOffice'
  | 'btnRank'
  | 'GlobalMul'
  | 'idleGoldIcon'
  | 'lblGlobalMul'
  | 'lblGold';

/** The bar over all pages of the office: the gold above, the tabs below. */
@component('UIIdleGameCommonView')
export class UIIdleGameCommonView extends OfficeView<Part> {
  /**
   * Belongs to the class, since getGoldIcon is handed to Manager.Effect as a bare function and has
   * no view at hand.
   */
  private static goldIcon: Node | null = null;

  /** A tab as it usually looks, and chosen. */
  imgButtonStateArr: Picture[] = [];

  /**
   * The page whose tab is chosen, or None while the office itself is in front.
   */
  pageIndex = None;
  /**
   * Seconds since the last level-up of an adviser or an office, counted up in update.
   */
  mapRemindCounter = 0;
  /**
   * Set once Global.MapRemindTime has passed; from then on the red dot no longer depends on the
   * counter.
   */
  isRemindMap = false;

  /** On the way to the map: another page would come up in its place. */
  private isLeft = false;
  /**
   * The end of the queue of page changes; showPage hangs the next one onto it.
   */
  private switching = Promise.resolve();

  /** Where gold flies to. */
  static getGoldIcon(): Node | null {
    // The icon of a bar that is gone may still be stored here, so it is checked before it is given
    // out.
    const icon = UIIdleGameCommonView.goldIcon;
    return icon?.isValid ? icon : null;
  }

  /**
   * For None the lookup yields undefined, whatever the type says, which is why setButtonState
   * tests the tab first.
   */
  private get buttonList(): Record<number, Node> {
    const { btnMap, btnAdviser, btnOffice, btnRank } = this.dict;
    return { [MapPage]: btnMap, [Adviser]: btnAdviser, [Office]: btnOffice, [Rank]: btnRank };
  }

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnMap: this.onBtnMapClick,
      btnAdviser: () => this.onTab(Adviser),
      btnOffice: () => this.onTab(Office),
      btnRank: this.onBtnRankClick,
      btnGlobalMultHelp: this.onBtnGlobalMultHelpClick,
    });
  }

  override registerEventListener(): void {
    this.on('idlegame-goldchange', this.onGoldChange);
    this.on('idlegame-globalMulChange', this.updateGlobalMul);
    this.on('idlegame-joined', this.updateNumbers);
    // These pages report their own closing, so nothing is left to close and the tabs just go back
    // to None.
    for (const event of ['adviser-close', 'office-close', 'rank-close'] as const) {
      this.on(event, () => this.showPage(None, false));
    }
    this.on('goto-map', this.onGotoMap);
    for (const event of ['adviser-levelup', 'office-levelup'] as const) {
      this.on(event, () => void (this.mapRemindCounter = 0));
    }
    this.remind(Adviser, () => UIIdleGameCommonCtrl.data.getAdviserCanUpgrade());
    this.remind(Office, () => UIIdleGameCommonCtrl.data.getOfficeCanBuild());
    this.remind(Rank, () => UIIdleGameCommonCtrl.data.getRankCanRemind());
    this.remind(MapPage, () => this.mapRemindCounter > REMIND_AFTER || this.isRemindMap);
    this.emit('reg-guide', { id: GuideButton.adviserTab, node: this.dict.btnAdviser });
  }

  /**
   * The red dot takes a number: 1 when something is due, 0 when not.
   */
  private remind(page: eCommonPage, isDue: () => boolean): void {
    this.emit('reg-remind', { parent: this.buttonList[page], checkFunc: () => Number(isDue()) });
  }

  override onOpen(): void {
    UIIdleGameCommonView.goldIcon = this.dict.idleGoldIcon;
    Manager.Effect.getGoldIcon = UIIdleGameCommonView.getGoldIcon;
    this.isRemindMap = false;
    for (const page of [MapPage, Adviser, Office, Rank]) this.setButtonState(page, false);
    this.scheduleOnce(() => this.onRemindMap(), Global.MapRemindTime);
    this.updateNumbers();
  }

  override update(dt: number): void {
    this.mapRemindCounter += dt;
  }

  /**
   * Lights the map tab without touching pageIndex. As setAllButtonDefault leaves the map out, the
   * tab stays lit while other pages come and go.
   */
  private onRemindMap(): void {
    this.isRemindMap = true;
    this.setButtonState(MapPage, true);
  }

  // ---- Gold --------------------------------------------------------------------------------------------

  private onGoldChange(change: { old: ReadonlyBigNum; new: ReadonlyBigNum }): void {
    this.updateGold();
    // Spending changes the gold too, but without a jump or a sound.
    if (change.new.gt(change.old)) this.jump();
  }
  /** What comes in makes the number jump; orders may be paid faster than it can. */
  @clickLock(0.5)
  private jump(): void {
    const { lblGold } = this.dict;
    // A jump still under way would go on changing the scale against the new one.
    stopAll(lblGold);
    lblGold.scale = 1.22;
    tween(lblGold, to(0.25, { scale: 1 }, 'backOut'));
    audio.playEffect(coin);
  }
  private updateNumbers(): void {
    this.updateGold();
    this.updateGlobalMul();
  }
  private updateGold(): void {
    write(this, 'lblGold', purse(IdleGameCtrl.data.getIdleGold()));
  }
  private updateGlobalMul(): void {
    const mult = IdleGameCtrl.data.getGlobalMult();
    this.dict.GlobalMul.active = mult.gt(new BigNum());
    write(this, 'lblGlobalMul', `x${figure(mult)}`);
  }

  // ---- Tabs --------------------------------------------------------------------------------------------

  private onTab(page: eCommonPage): void {
    if (this.isLeft) return;
    this.click();
    this.showPage(page);
  }
  /**
   * The flag is set before anything else, so a second tap or a goto-map that follows does nothing.
   * The emitted path of the map is also what IdleGameCtrl listens for to close the office.
   */
  onBtnMapClick(): void {
    if (this.isLeft) return;
    this.isLeft = true;
    this.click();
    this.showPage(MapPage);
    void UIIdleGameCommonCtrl.instance.close();
  }
  /** What the pages promise waits on the map of the main series. */
  private onGotoMap(): void {
    const player = GameData.instance;
    // The mode is set first, so that it is in place when the map is asked for.
    player.setGameMode(player.getFirstMode());
    this.onBtnMapClick();
  }
  private onBtnRankClick(): void {
    this.onTab(Rank);
    this.emit('rank-click');
  }
  private onBtnGlobalMultHelpClick(): void {
    this.click();
    this.emit(ResPath.UIGlobalMultTips);
  }

  /** Goes to a page, or back to the office from the one that is open. Taps that come meanwhile wait their turn. */
  showPage(page: eCommonPage, closesOthers = true): void {
    // With a tap on Adviser and a quick one on Office, the second starts once the first has closed
    // the pages and chosen its own, so two changes do not mix.
    this.switching = this.switching.then(async () => {
      if (closesOthers) await this.closePages();
      this.choose(page);
    });
  }

  private async closePages(): Promise<void> {
    const pages = [UIHomeCtrl, UIAdviserCtrl, UIOfficeCtrl, UIRankCtrl];
    // A page that fails to close does not reject here; a rejected queue would skip the page
    // changes behind it.
    await Promise.allSettled(pages.map(({ instance }) => instance.close(false)));
  }

  /**
   * Choosing the open page again puts it away: with pageIndex 1 and page 1, pageIndex becomes -1,
   * no tab is lit and no path is emitted.
   */
  private choose(page: eCommonPage): void {
    this.setAllButtonDefault();
    this.pageIndex = this.pageIndex === page ? None : page;
    this.setButtonState(this.pageIndex, true);
    if (this.pageIndex !== None) this.emit(uiPathList[page]);
  }

  /**
   * The map is left out, so its reminder look survives a change of page.
   */
  setAllButtonDefault(): void {
    for (const page of [Adviser, Office, Rank]) this.setButtonState(page, false);
  }
  setButtonState(page: eCommonPage, isOn: boolean): void {
    const tab = this.buttonList[page];
    if (!tab?.isValid) return;
    // False picks index 0, the usual look, and true index 1, the chosen one.
    tab.get(Sprite).frame = this.imgButtonStateArr[Number(isOn)];
    tab.find('_layout/_lbl')!.active = isOn;
    // Without the word there is room for a larger picture.
    tab.find('_layout/_icon')!.put(isOn ? { y: 18, scale: 1 } : { y: 0, scale: 1.3 });
  }
}

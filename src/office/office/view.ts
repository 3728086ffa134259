/*
 * Shows the chosen office and what can be done about it. A choice or an event of the game leads to
 * updateView, which asks for the office's state, keeps it in pageIndex and shows the one panel
 * that belongs to it. Taps go to UIOfficeCtrl with the chosen id, and the answer comes back as
 * events that draw the page again. While the panel of a building site is shown, its clock is
 * redrawn in every frame.
 */
import { audio, Button, component, Sprite } from '../../engine';
import { type ClickEntry, GameUtils, Manager, TimeUtils } from '../../frame';
import { formatted } from '../../game/format';
import { clicks, write } from '../../game/widget';
import { Platform } from '../../platform';
import { fanfare } from '../../sound';
import { price } from '../officeView';
import { SelectView } from '../selectView';
import { OfficeState, UIOfficeCtrl, type UIOfficeData } from './ctrl';
import words from './words';

const AFFORDABLE = '#ffffff';
const TOO_DEAR = '#FF0C0C';

/** What there is to do about an office, by its state. */
const panels: Record<OfficeState, Part> = {
  [OfficeState.Lock]: 'stateLock',
  [OfficeState.IsUsing]: 'stateUsing',
  [OfficeState.IsGet]: 'stateIsGet',
  [OfficeState.Goto]: 'stateGoto',
  [OfficeState.Building]: 'stateBuilding',
};

type Part =
  | 'btnBuild'
  | 'btnClose'
  | 'btnGoto'
  | 'btnUnlock'
  | 'buildProgress'
  | 'infoImgDisplay'
  | 'lblBuild'
  | 'lblBuildCost'
  | 'lblGotoDesc'
  | 'lblInfoCurrLevel'
  | 'lblName'
  | 'lblUnlockCost'
  | 'lockVideoIcon'
  | 'stateBuilding'
  | 'stateGoto'
  | 'stateIsGet'
  | 'stateLock'
  | 'stateUsing';

/** The page of the offices: what each one costs, how far it is built, and how far advisers rise in it. */
@component('UIOfficeView')
export class UIOfficeView extends SelectView<Part> {
  /** The state whose panel is shown. */
  pageIndex: OfficeState | 0 = 0;

  private get data(): UIOfficeData {
    return UIOfficeCtrl.data;
  }
  /**
   * The list counts from 0 and offices from 1, so index 2 is office 3. The ids in the table have
   * to run from 1 without a gap.
   */
  private get chosenID(): number {
    return this.curSelIndex + 1;
  }

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: () => this.onClose(),
      btnUnlock: () => this.act((id) => UIOfficeCtrl.instance.unLockOffice(id)),
      btnBuild: () => this.act((id) => UIOfficeCtrl.instance.skipBuilding(id)),
      btnGoto: () => this.act(() => this.emit('goto-map')),
    });
  }

  override registerEventListener(): void {
    // Gold changes often and touches nothing but the price, so the rest is left alone.
    this.on('idlegame-goldchange', this._updageLockPage);
    this.on('office-build', this.updateAll);
    this.on('idlegame-joined', this.updateAll);
    this.on('office-levelup', this.onOfficeLevelUp);
    this.on('office-canUnlock', (id: number) => this.chooseItem(id - 1, true));
  }

  override onLoadComplete(): void {
    super.onLoadComplete();
    // Work is cut short only for a video, so without videos the button has no use.
    this.dict.btnBuild.active = Platform.instance.getHasVideos();
    this.drawItems();
    this.chooseItem(this.data.getDefaultIndex());
  }

  /**
   * The page is kept when it closes, so it may come back with old contents and is drawn afresh.
   */
  override onOpen(): void {
    this.updateView();
    this.drawItems();
    this.showChosen();
    this.data.countOpening('Page_office');
  }
  /** The page stays for the next time. */
  override onClose(): Promise<void> {
    this.emit('office-close');
    return UIOfficeCtrl.instance.close(false);
  }

  override update(): void {
    if (this.pageIndex === OfficeState.Building) this._updateLblBuildingTime();
  }

  override onChooseItemCallBack(): void {
    this.updateView();
  }
  override onItemClick(index: number): void {
    this.chooseItem(index);
    // The sound belongs to the tap: events choose items too, and those stay quiet.
    this.click();
  }
  private drawItems(): void {
    this.scrollView.numItems = this.data.getOfficeConfigAllNum();
  }
  private act(what: (id: number) => void): void {
    this.click();
    what(this.chosenID);
  }

  private updateAll(): void {
    this.updateView();
    this.drawItems();
  }
  private onOfficeLevelUp(id: number): void {
    this.chooseItem(id - 1, true);
    // Other cells may change as well: a higher office replaces the one in use and brings those
    // below it along.
    this.drawItems();
    audio.playEffect(fanfare);
    GameUtils.showText(words.ready.zh);
  }

  // ---- The chosen one ----------------------------------------------------------------------------------

  updateView(): void {
    const id = this.chosenID;
    const { OfficeName, LevelMax, GainLevel } = this.data.getOfficeConfigByID(id);
    // Has to come before the lines below, which go by pageIndex.
    this.pageIndex = this.data.getOfficeStateByID(id);
    write(this, 'lblName', OfficeName);
    write(this, 'lblInfoCurrLevel', `LV.${LevelMax}`);
    write(this, 'lblGotoDesc', formatted(words.fromLevel.zh, GainLevel));
    // Picture 0 stands for these two states. An office that may be built now already shows its own
    // picture.
    const isSite = this.pageIndex === OfficeState.Building || this.pageIndex === OfficeState.Goto;
    Manager.Res.setSprite(`vipra3/ui/office/${isSite ? 0 : id}`, this.dict.infoImgDisplay);
    for (const [state, panel] of Object.entries(panels)) {
      // Object.entries gives the keys as strings, hence the conversion.
      this.dict[panel].active = Number(state) === this.pageIndex;
    }
    if (this.pageIndex === OfficeState.Lock) this._updageLockPage();
    if (this.pageIndex === OfficeState.Building) this._updateLblBuildingTime();
  }

  /**
   * With enough gold the button says build. With too little the price turns red, and the button
   * offers a video or, where there are none, cannot be pressed.
   */
  private _updageLockPage(): void {
    const canBuild = this.data.getCanBuild(this.chosenID);
    write(this, 'lblUnlockCost', price(this.data.getBuildCost(this.chosenID)));
    this.dict.lblUnlockCost.color = canBuild ? AFFORDABLE : TOO_DEAR;
    const isForVideo = !canBuild && Platform.instance.getHasVideos();
    this.dict.lockVideoIcon.active = isForVideo;
    this.dict.lblBuild.active = !isForVideo;
    this.dict.btnUnlock.get(Button).interactable = canBuild || isForVideo;
  }

  private _updateLblBuildingTime(): void {
    const left = this.data.getBuildingTime(this.chosenID);
    const { BuildTime } = this.data.getOfficeConfigByID(this.chosenID);
    write(this, 'lblBuildCost', TimeUtils.instance.secondFormat1(left, 2));
    // With a BuildTime of 60 and 15 seconds left, (60 - 15) / 60 fills 0.75 of the bar.
    this.dict.buildProgress.getComponent(Sprite)!.fillRange = (BuildTime - left) / BuildTime;
  }
}

/*
 * Runs the adviser page: it fills the list, shows the figures of the chosen adviser or what a
 * locked one waits for, and sells levels for gold or offers a video. A choice in the list stores
 * the id in UIAdviserCtrl.data and redraws the panel. A press buys once through
 * UIAdviserCtrl.instance, and update() goes on buying while the finger stays down and the last try
 * succeeded. The panel is not redrawn by the purchase itself but by the events adviser-levelup and
 * idlegame-goldchange. The video offer takes the place of the line under the button once
 * checkBtnUpgradeX5() finds it due.
 */
import {
  audio,
  Button,
  component,
  instantiate,
  type Node,
  NodePool,
  type Picture,
  type Prefab,
  RichText,
  Sprite,
  type Touch,
} from '../../engine';
import { BigNum, type ClickEntry, GameUtils, Manager, ResPath } from '../../frame';
import { UpgradeCode } from '../../game';
import { formatted } from '../../game/format';
import { clicks, write } from '../../game/widget';
import { Platform } from '../../platform';
import { star } from '../../sound';
import aimWords from '../aim/words';
import { UIHomeCtrl } from '../home/ctrl';
import { IdleGameCtrl } from '../idle-game/ctrl';
import { figure, price } from '../officeView';
import { SelectView } from '../selectView';
import { AddType, GuideButton, Tables } from '../tables';
import { UIAdviserCtrl, type UIAdviserData } from './ctrl';
import { UIAdviserItem } from './item';
import words from './words';

/** A finger that stays on the button goes on buying: after so many seconds, and every so many. */
const HOLD = 1;
const REPEAT = 0.1;
/** Seconds after the last try, when a video is offered to those who lack gold. */
const OFFER_AFTER = 2;
/** Seconds that the coins of a raise fly. */
const COINS_FLY = 1.1;

type Part =
  | 'btnClose'
  | 'btnGoto'
  | 'btnHelp'
  | 'btnInfoUpgrade'
  | 'btnUpgradeVideo'
  | 'haveGold'
  | 'infoImgDisplay'
  | 'infoImgShadow'
  | 'infoLock'
  | 'infoUnlock'
  | 'lblCost'
  | 'lblHold'
  | 'lblInfoCurrDesc'
  | 'lblInfoCurrLevel'
  | 'lblInfoCurrMul'
  | 'lblInfoCurrTimer'
  | 'lblInfoDesc'
  | 'lblInfoNextLevel'
  | 'lblInfoNextMul'
  | 'lblInfoNextTimer'
  | 'lblLockDesc'
  | 'lblName'
  | 'notGold';

/** The page of the advisers: what each one earns, and what the next level costs. */
@component('UIAdviserView')
export class UIAdviserView extends SelectView<Part> {
  /** Coins that spray from the button. */
  moneyEff: Prefab | null = null;
  /** The button's picture when it can't be used. */
  paleButton: Picture | null = null;

  /**
   * Anything but Success keeps update() idle until the first press.
   */
  upgradeCode = UpgradeCode.NotGold;
  upgradeInterval = 0;
  upgradeCounter = 0;
  nextAimName = '';

  /**
   * Set while a finger is on the button; null tells onRelease() that there is nothing to end.
   */
  private eTouch: Touch | null = null;
  private readonly particlePool = new NodePool();
  /** How many milestones the chosen adviser had when last looked at. */
  private reachedAims = 0;
  /**
   * The button's picture from the prefab, kept so that it can come back after paleButton.
   */
  private litButton: Picture | null = null;

  private get data(): UIAdviserData {
    return UIAdviserCtrl.data;
  }
  private get chosenID(): number {
    return this.curSelIndex + 1;
  }

  /**
   * btnInfoUpgrade isn't among these because a click can't tell how long the finger stays;
   * registerEventListener() ties it to start and lift instead.
   */
  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: () => this.onClose(),
      btnUpgradeVideo: this.onBtnUpgradeVideoClick,
      btnHelp: this.onBtnHelpClick,
      btnGoto: () => this.emit('goto-map'),
    });
  }

  override registerEventListener(): void {
    const { btnInfoUpgrade, btnClose } = this.dict;
    btnInfoUpgrade.on('start', this.onPress, this);
    btnInfoUpgrade.on('lift', this.onRelease, this);
    this.on('adviser-levelup', this.onAdviserLevelUp);
    this.on('idlegame-goldchange', this.updateBtnUpgrade);
    this.on('adviser-videoUpgrade', this.checkBtnUpgradeX5);
    this.on('idlegame-joined', this.onJoined);
    this.emit('reg-guide', { id: GuideButton.upgrade, node: btnInfoUpgrade });
    this.emit('reg-guide', { id: GuideButton.closeAdviser, node: btnClose });
  }

  override onLoadComplete(): void {
    super.onLoadComplete();
    // This has to happen before updateBtnUpgrade() first swaps the frame, or the pale picture
    // could be kept as the lit one.
    this.litButton = this.dict.btnInfoUpgrade.get(Sprite).frame;
  }

  override onOpen(): void {
    this.scrollView.numItems = Tables.Consult.count;
    // The id becomes a list index, so adviser 3 is item 2. The list gets its length first, so that
    // there is an item to choose.
    this.chooseItem(this.data.getCostMinAdviserID() - 1);
    this.showChosen();
    this.data.countOpening('Page_consult');
  }
  override onOpenCallBack(): void {
    this.emit('adviser-open');
  }
  /** The page stays for the next time. */
  override onClose(): Promise<void> {
    this.emit('adviser-close');
    return UIAdviserCtrl.instance.close(false);
  }
  override onDisable(): void {
    this.onRelease();
  }

  // ---- The list ----------------------------------------------------------------------------------------

  override onItemRender(index: number, node: Node): void {
    const item = node.get(UIAdviserItem);
    item.isLock = this.data.getAdviserIsLock(index + 1);
    item.updateItem();
  }

  override onChooseItemCallBack(index: number): void {
    this.click();
    // The id goes to the data before the redraw, because getCurrProdTime(), getNextAimMul() and
    // others are called without one.
    this.data.setAdviserID(index + 1);
    // Taking the count anew keeps a switch of adviser from looking like a milestone just reached.
    // With 2 reached on the old adviser and 5 on the new one, celebrate() compares against 5.
    this.reachedAims = IdleGameCtrl.data.getCurrAimIndex(index + 1);
    this._updateAdviserInfo();
  }

  private onAdviserLevelUp(id: number): void {
    this.celebrate(id);
    // A position without a node in itemList is skipped, and the panel is still redrawn.
    const node = this.itemList[id - 1];
    if (node) this.onItemRender(id - 1, node);
    this._updateAdviserInfo();
  }

  private onJoined(): void {
    this.scrollView.updateAllItem();
    this._updateAdviserInfo();
  }

  /** A milestone is worth a sound of its own, and a word. */
  private celebrate(id: number): void {
    const { data } = IdleGameCtrl;
    const reached = data.getCurrAimIndex(id);
    // reachedAims belongs to the chosen adviser, so a raise of another one is neither compared
    // with it nor stored in it.
    const isNew = id === this.chosenID && reached > this.reachedAims;
    if (id === this.chosenID) this.reachedAims = reached;
    if (!isNew) return;
    // The count is one ahead of the index of the newest milestone. A raise that goes from 2
    // reached to 4 announces row 3 alone.
    const { AddType: kind, Add } = data.getAimConfigList(id)[reached - 1];
    const format = kind === AddType.Speed ? aimWords.speed : aimWords.income;
    audio.playEffect(star);
    // After the word on the level itself.
    this.scheduleOnce(() => GameUtils.showText(formatted(format.zh, figure(new BigNum(Add)))));
  }

  // ---- The chosen one ----------------------------------------------------------------------------------

  private _updateAdviserInfo(): void {
    const id = this.chosenID;
    const isLock = this.data.getAdviserIsLock(id);
    this.dict.infoUnlock.active = !isLock;
    this.dict.infoLock.active = isLock;
    write(this, 'lblName', this.data.getAdviserName(id));
    if (isLock) this.showLocked(id);
    else this.showWorking(id);
  }

  private showLocked(id: number): void {
    Manager.Res.setSprite(`vipra3/ui/adviser_shadow/${id}`, this.dict.infoImgShadow);
    write(this, 'lblLockDesc', formatted(words.waits.zh, UIHomeCtrl.data.getLevelOfItem(id)));
  }

  private showWorking(id: number): void {
    const { data } = this;
    const level = data.getAdviserLevelByID(id);
    // The first %s takes the number and the s behind it is the unit: 2.4 becomes 2s, and anything
    // under half a second reads 0s.
    const seconds = (time: number) => formatted('%ss', Math.round(time));
    write(this, 'lblInfoCurrLevel', `LV.${level}`);
    write(this, 'lblInfoCurrDesc', IdleGameCtrl.data.getConfig(id).CaseName);
    write(this, 'lblInfoCurrMul', figure(data.getProd(id)));
    write(this, 'lblInfoCurrTimer', seconds(data.getCurrProdTime()));
    write(this, 'lblInfoNextLevel', `LV.${level + 1}`);
    write(this, 'lblInfoNextMul', figure(data.getNextProd(id)));
    write(this, 'lblInfoNextTimer', seconds(data.getNextProdTime()));
    write(this, 'lblCost', price(data.getAdviserUpgradeCost(id)));
    this.showNextAim();
    Manager.Res.setSprite(`vipra3/ui/adviser/${id}`, this.dict.infoImgDisplay);
    this.updateBtnUpgrade();
  }

  /** How far the next milestone is; nothing after the last one. */
  private showNextAim(): void {
    const { data } = this;
    const factor = data.getNextAimMul();
    this.nextAimName = data.getCurrAndNextAimName()[1];
    // The empty string is written as well, so that no line from the adviser shown before stays
    // behind.
    const text =
      factor === undefined
        ? ''
        : formatted(words.nextAim.zh, data.getNextAimLevelDt(), this.nextAimName, figure(new BigNum(factor)));
    this.dict.lblInfoDesc.get(RichText).string = text;
  }

  private toldOf(code: UpgradeCode): string {
    if (code === UpgradeCode.Success) return words.raised.zh;
    if (code === UpgradeCode.NotGold) return words.poor.zh;
    // Any code besides Success and NotGold ends here. The last office has a text of its own,
    // because the other one asks for a bigger office.
    return (IdleGameCtrl.data.getIsLastOffice() ? words.top : words.highest).zh;
  }

  private updateBtnUpgrade(): void {
    const canUpgrade = this.data.getCurAdviserCanUpgrade();
    const { btnInfoUpgrade } = this.dict;
    btnInfoUpgrade.get(Sprite).frame = canUpgrade ? this.litButton : this.paleButton;
    btnInfoUpgrade.get(Button).interactable = canUpgrade;
    const code = IdleGameCtrl.data.checkRaise(this.chosenID);
    // At the highest level the reason takes the place of the usual hint.
    write(this, 'lblHold', code === UpgradeCode.LevelMax ? this.toldOf(code) : words.hold.zh);
    // Enough gold takes the offer away at once. A lack of gold doesn't bring it up from here,
    // since during a raise that is left to offerLater, after the finger has gone.
    if (canUpgrade) this.checkBtnUpgradeX5();
  }

  // ---- Raising for gold --------------------------------------------------------------------------------

  private onPress(touch: Touch): void {
    this.eTouch = touch;
    // The purchase comes before the text, as its result decides both the message and whether
    // update() may repeat it.
    this.upgradeCode = this.onBtnInfoUpgradeClick(touch);
    this.upgradeInterval = 0;
    this.upgradeCounter = 0;
    GameUtils.showText(this.toldOf(this.upgradeCode));
    // An offer still waiting from the last release is dropped, so that it can't come up while the
    // finger is buying.
    this.unschedule(this.offerLater);
  }

  private onRelease(): void {
    // onDisable() calls this too, whether or not a finger is down; without the check, hiding the
    // page would plan an offer each time.
    if (!this.eTouch) return;
    this.eTouch = null;
    this.upgradeCode = UpgradeCode.None;
    // Dropping the old timer first means that the wait counts from the latest release.
    this.unschedule(this.offerLater);
    this.scheduleOnce(this.offerLater, OFFER_AFTER);
  }
  /**
   * One lasting function object, because unschedule() needs the same reference that scheduleOnce()
   * was given.
   */
  private readonly offerLater = () => this.checkBtnUpgradeX5();

  override update(dt: number): void {
    // A try that fails leaves its code in upgradeCode, so buying stops until the next press, even
    // if gold comes in meanwhile.
    if (this.upgradeCode !== UpgradeCode.Success || !this.eTouch) return;
    this.upgradeInterval += dt;
    this.upgradeCounter += dt;
    // Both clocks start at the press. With frames of 0.04 seconds nothing more is bought until the
    // total passes 1 second; from then on the interval passes 0.1 on every third frame, at 0.12. A
    // slow frame still buys no more than one level, since the interval goes back to 0.
    if (this.upgradeInterval <= REPEAT || this.upgradeCounter <= HOLD) return;
    this.upgradeInterval = 0;
    this.upgradeCode = this.onBtnInfoUpgradeClick(this.eTouch);
  }

  private onBtnInfoUpgradeClick(touch: Touch): UpgradeCode {
    this.click();
    const code = UIAdviserCtrl.instance.onBtnInfoUpgradeClick(this.chosenID);
    if (code === UpgradeCode.Success) this.sprayCoins(touch);
    return code;
  }

  private sprayCoins({ location }: Touch): void {
    const { btnInfoUpgrade } = this.dict;
    // Used coins are taken from the pool before new ones are made. moneyEff comes from the
    // prefab's use() and has to be set by the first purchase.
    const coins = this.particlePool.get() ?? instantiate(this.moneyEff!);
    // The coins are a child of the button, so the place of the touch is turned into the button's
    // own space.
    btnInfoUpgrade.add(coins).position = btnInfoUpgrade.toLocal(location);
    this.scheduleOnce(() => this.particlePool.put(coins), COINS_FLY);
  }

  // ---- Raising for a video -----------------------------------------------------------------------------

  private checkBtnUpgradeX5(): void {
    const isShort = !this.data.getCurAdviserCanUpgrade() && this.data.getUpgradeX5Counter() <= 0;
    // The platform is asked for videos only when the raise can't be had and the counter is down to
    // 0 or less.
    const isDue = isShort && Platform.instance.getHasVideos();
    this.dict.notGold.active = isDue;
    this.dict.haveGold.active = !isDue;
    if (isDue) this.emit('gamelog', 'UpgradeX5_appear');
  }

  private onBtnUpgradeVideoClick(): void {
    this.click();
    UIAdviserCtrl.instance.onBtnUpgradeX5(this.chosenID);
  }
  private onBtnHelpClick(): void {
    this.click();
    // The path serves as the event's name, and the id goes with it; UIAimCtrl bears the same path
    // and takes an adviser id in open().
    this.emit(ResPath.UIAim, this.chosenID);
  }
}

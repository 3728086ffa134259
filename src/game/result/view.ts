/*
 * Runs the page after a win: it picks the text and the buttons for the host, hands out rewards and
 * takes the player on. On opening, updateNormalView chooses one offer per host and fills the two
 * texts that initBydance afterwards sends to the page for clips, so that order matters. Taps,
 * finished videos, shares, the countdown and outside events end in onLevelNext, where isLeft lets
 * the first one through. Closing reports the rating, so it is the last choice that counts.
 */
import { levelPath } from '../../config';
import {
  clickLock,
  component,
  host,
  type Label,
  type Node,
  type Picture,
  RichText,
  type Sprite,
  stopAll,
  to,
  tween,
} from '../../engine';
import { type ClickEntry, GameUtils, Manager, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { rewardPower, showShareLater, WinPage } from '../after-win';
import common from '../after-win/words';
import { formatted } from '../format';
import start from '../game-start/words';
import { UIHomeBtnCtrl } from '../home-btn/ctrl';
import { GameData } from '../record';
import { switchNumber } from '../switches';
import { watchVideo } from '../video';
import { clicks, write } from '../widget';
import gameWords from '../words';
import { UIResultCtrl, type UIResultData } from './ctrl';
import words from './words';

/** What the coin video gives. */
const COINS = 75;
/** With less stamina than this, some hosts offer a video for more. */
const LITTLE_POWER = 3;

/**
 * The value for none is the colour the prefab gives the thumbs, so clearing the rating on opening
 * changes nothing on the screen.
 */
const RATED = { good: '#f2c3ce', bad: '#bccde0', none: '#efefef' };

/** The page after a win: what there is to say about it, and the way on. */
@component('UIResultView')
export class UIResultView extends WinPage {
  lblText: Label | null = null;
  /** The row of the two thumbs. */
  buttonLayout: Node | null = null;
  /** The thumbs, each as it is unselected and selected. */
  spGoodArr: Sprite[] = [];
  spBadArr: Sprite[] = [];
  /** Who celebrates: another one after each level. */
  cheering: Picture[] = [];
  imgCheer: Sprite | null = null;

  /**
   * Set in onLoadComplete and read without a check in onOpen, so loading has to be complete before
   * the page opens.
   */
  data: UIResultData | null = null;
  level = 0;
  /**
   * At most one of isGood and isBad is true, as rate sets both from one argument; with neither,
   * closing reports no rating.
   */
  isGood = false;
  isBad = false;
  /** What the page for shared records shows: how far the next prize is, and what is said about the win. */
  tt_tipText = '';
  tt_levelText = words.said.zh;
  /** Seconds until the player is taken on. */
  autoNextCountDown = 0;

  /**
   * Four buttons share one way on because each group has its own. The entry for the map exists in
   * builds with VITE_OFFICE; without it the spread adds nothing.
   */
  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onBtnNextClick,
      btnNext: this.onBtnNextClick,
      btnVideoNext: this.onBtnNextClick,
      btnShareNext: this.onBtnNextClick,
      btnVideo: this.onBtnVideoClick,
      btnShare: this.onBtnShareClick,
      btnNoAd: this.onBtnNoAdClick,
      btnGood: this.onBtnGoodClick,
      btnBad: this.onBtnBadClick,
      ...(import.meta.env.VITE_OFFICE && { btnMap: () => leaveByMap(this) }),
    });
  }

  /**
   * The event onGameNext goes straight to onLevelNext, without a click sound or lock, while
   * oppo_onBtnNextClick is treated like a tap.
   */
  override registerEventListener(): void {
    this.on('update-isRemoveAd', this.onRemoveAd);
    this.on('onGameNext', this.onLevelNext);
    this.on('oppo_onBtnNextClick', this.onBtnNextClick);
    this.on('not-loaded', this.onNotLoaded);
  }

  override onLoadComplete(): void {
    this.data = UIResultCtrl.data;
    Platform.instance.showAddToMyGameGuide();
  }

  override onOpen(): void {
    const platform = Platform.instance;
    this.level = this.data!.getGameLevel();
    // The list goes round by level: with six pictures, level 3 takes index 3 and level 6 starts
    // again at index 0.
    if (this.imgCheer) this.imgCheer.frame = this.cheering[this.level % this.cheering.length];
    if (platform.getIsByteDance() || platform.getIsKs()) {
      this.buttonLayout!.active = switchNumber('isAuditing') !== 1;
      // Without the thumbs there is room below, so picture and text move down together.
      if (!this.buttonLayout!.active) this.dict.said.y = -50;
    }
    this.rate(null);
    this.loadNextLevel();
    this.updateNormalView();
    this.showNoAd();
    this.initBydance();
    this.initKs();
    this.dict.btnClose.active = false;
    if (GameData.instance.isFirstGameMode()) this.emit(ResPath.UIHomeBtn);
  }

  /** Fetches what comes next, so that it is there when the player taps. */
  private loadNextLevel(): void {
    const player = GameData.instance;
    // Stops at the last level: with a maximum of 100, a top level of 5 gives 6, and a top level of
    // 100 gives 100 again. If the map has no row for it, nothing is fetched.
    const next = Math.min(player.getTopLevel() + 1, player.getMaxLevel());
    const row = player.getLevelMapCfg().get(next);
    if (row) Manager.Assets.loadPrefab(levelPath(row.levelID));
  }

  // ---- What each host offers ---------------------------------------------------------------------------

  updateNormalView(): void {
    const platform = Platform.instance;
    const said = this.data!.getConfigByLevel(this.level)?.wintext;
    if (said) {
      this.lblText!.string = said;
      this.tt_levelText = said;
    }
    // Everything is off first, because a host that opens a page of its own, such as QQ, shows none
    // of the three groups here.
    this.showGroup(null);
    this.showCloseLater();
    if (platform.getIsByteDance() || platform.getIsBaidu() || platform.getIsKs()) this.offerShare();
    else if (platform.getIsOppo() || platform.getIsVivo()) this.offerPower();
    else if (platform.getIsQQ()) this.emit(ResPath.UIQQShare);
    else this.offerCoins();
    // Also fills tt_tipText, which has to be ready before initBydance sends it.
    this.updateLblAim();
  }

  private showGroup(shown: 'Normal' | 'Video' | 'Share' | null): void {
    for (const group of ['Normal', 'Video', 'Share']) this.dict[group].active = group === shown;
  }

  private showCloseLater(): void {
    const { btnClose } = this.dict;
    const isAuditing = switchNumber('isAuditing') === 1;
    btnClose.active = isAuditing;
    if (!isAuditing) this.scheduleOnce(() => void (btnClose.active = true), 2);
  }

  private offerShare(): void {
    this.showGroup('Share');
    write(this, 'sharePowerLabel', `+${switchNumber('staminaPerAds')}`);
    // A clip can be offered in any case, but a plain share needs something to share: on Kuaishou
    // with an empty share list the button stays away.
    showShareLater(this, this.dict.btnShare, !this.isSharePlain || Platform.instance.canShare);
    Platform.instance.record(false);
  }

  private offerPower(): void {
    const hasLittle = GameData.instance.getPower() < LITTLE_POWER;
    // At level 3 with ResultVideoAfterLevel 0, a power of 1 opens the page with the video, while a
    // power of 3 is no longer little and shows the normal way on.
    const isDue = this.isVideoLevel && hasLittle;
    if (isDue) this.emit(ResPath.UIOppoResult);
    else this.showGroup('Normal');
    // Runs in both cases, so the player can also be taken on while the other page lies over this
    // one.
    this.countDown(isDue);
  }

  private offerCoins(): void {
    const isDue = this.isVideoLevel && GameData.instance.getKey() < switchNumber('ResultVideo');
    this.showGroup(isDue ? 'Video' : 'Normal');
    if (isDue) this.placeVideoButtons();
    this.countDown(isDue);
  }

  private get isVideoLevel(): boolean {
    // The level named by the switch is itself not included: with 5, the first level with a video
    // is 6.
    return this.level > switchNumber('ResultVideoAfterLevel');
  }

  /** Now and then the video and the way on change places. */
  private placeVideoButtons(): void {
    const { btnVideo, btnVideoNext } = this.dict;
    btnVideoNext.active = false;
    this.emit('gamelog', 'Token_appear');
    this.scheduleOnce(() => void (btnVideoNext.active = true), switchNumber('ResultShowNextInterval'));
    // With a switch of 3, the places change at 3, 6, 9 and so on. A switch of 0 gives NaN, which
    // is never equal to 0, so nothing is swapped.
    const isSwapped = GameData.instance.getResultTimes() % switchNumber('ResultButtonSwitch') === 0;
    // The button that ends up on the right gets the higher index.
    btnVideoNext.zIndex = isSwapped ? 1 : 0;
    btnVideo.zIndex = isSwapped ? 0 : 1;
    // Taken without its sign, so the result does not depend on an earlier swap: 172 becomes -172
    // for the video when swapped, and the way on gets the opposite side.
    const side = Math.abs(btnVideo.x);
    btnVideo.x = isSwapped ? -side : side;
    btnVideoNext.x = -btnVideo.x;
  }

  /** Takes the player on by itself after a while, if a switch says so. */
  private countDown(isVideoShown: boolean): void {
    const labels = ['lblNormalNextCount', 'lblVideoNextCount'];
    const shown = labels[isVideoShown ? 1 : 0];
    // Both labels are switched together but one is written; the other belongs to a group that is
    // not shown.
    const redraw = () => {
      for (const name of labels) this.dict[name].active = this.autoNextCountDown > 0;
      write(this, shown, `(${this.autoNextCountDown})`);
    };
    this.autoNextCountDown = switchNumber('Autonextlv');
    redraw();
    // A switch of 0 means no countdown: the labels are already hidden and no timer starts.
    if (this.autoNextCountDown <= 0) return;
    // From 3 the label shows (3), (2) and (1); the third tick reaches 0, hides it and leads on.
    const ticking = this.schedule(() => {
      this.autoNextCountDown--;
      redraw();
      if (this.autoNextCountDown > 0) return;
      // Stopped before moving on, or the timer would count below zero and call onLevelNext with
      // each further tick. If the player has already left, isLeft makes the last call harmless.
      ticking.stop();
      this.onLevelNext();
    }, 1);
  }

  private initBydance(): void {
    const platform = Platform.instance;
    if (!platform.getIsByteDance()) return;
    write(this, 'New Label', common.hot.zh);
    // With no clip to share, the result stays visible and leads on with its own share row.
    if (!platform.getHasShareRecord()) return;
    // Hidden before the other page has arrived; onNotLoaded brings it back if that page fails to
    // load, as the player would otherwise have no button.
    this.dict.Result1.active = false;
    const { tt_tipText, tt_levelText } = this;
    this.emit(ResPath.UIResultView_tt, { tt_tipText, tt_levelText });
  }

  /** Without the page for shared records this one leads on itself. */
  private onNotLoaded(path: string): void {
    if (path === ResPath.UIResultView_tt) this.dict.Result1.active = true;
  }

  private initKs(): void {
    if (!Platform.instance.getIsKs()) return;
    write(this, 'New Label', this.isSharePlain ? common.share.zh : words.shareRecord.zh);
  }

  /** No clip is shared: Kuaishou's adapter tells of the first recording. */
  private get isSharePlain(): boolean {
    // A flag that was never set counts as no recording, hence the comparison with true.
    return Platform.instance.getIsKs() && host.globals.isOpenRecord !== true;
  }

  // ---- How far the next prize is -----------------------------------------------------------------------

  updateLblAim(): void {
    const player = GameData.instance;
    const top = player.getTopLevelByGameMode(player.getFirstMode());
    const theme = player.getNextGameModeUnlockLevel();
    // The unlock level is turned into a distance: unlocked at 12 with a top level of 8 gives 4.
    // The number for the theme is used as a distance as it is.
    const fans = player.getNextUnlockFansRoleLevel() - top;
    // The nearer prize wins: with 4 levels to the fan, a theme 6 away gives way, but one 3 away is
    // shown. At equal distance the theme is shown, and a theme of 0 or less counts as none.
    const isFans = fans > 0 && (theme <= 0 || theme > fans);
    const gap = isFans ? fans : theme;
    const isShown = gap > 0 && player.isFirstGameMode();
    const { js_tx_wb, lblAim, fansLblAim } = this.dict;
    this.tt_tipText = isShown ? formatted((isFans ? start.untilFan : start.untilTheme).zh, gap) : '';
    (isFans ? fansLblAim : lblAim).get(RichText).string = this.tt_tipText;
    // Fansmode hides the line on this page but leaves tt_tipText filled, so the page for clips
    // still shows it.
    const isHidden = !isShown || switchNumber('Fansmode') === 1;
    js_tx_wb.active = !isHidden;
    lblAim.active = !isFans;
    fansLblAim.active = isFans && !isHidden;
  }

  // ---- Moving on ---------------------------------------------------------------------------------------

  @clickLock(1)
  onBtnNextClick(): void {
    if (this.isLeft) return;
    this.click();
    this.onLevelNext();
  }

  /** Moves on, once. */
  onLevelNext(): void {
    // The check of isLeft comes first so that a second call does not start the way home again. At
    // the end of a mode goHomeAtTheEnd takes over and no game-next is sent.
    if (this.isLeft || this.goHomeAtTheEnd()) return;
    // Set before the events, since a listener may answer with onGameNext and would come back in
    // here.
    this.isLeft = true;
    this.emit('game-next');
    this.onClose();
  }

  override async onClose(): Promise<void> {
    this.emit('closeUIResult');
    // Padded to three digits, so level 7 is reported as 007.
    const level = GameUtils.getNumFromat(this.level, 3);
    if (this.isGood) this.emit('gamelog', `level_like_${level}`);
    if (this.isBad) this.emit('gamelog', `level_dislike_${level}`);
    // The home button is closed after the page itself has finished closing.
    await super.onClose();
    UIHomeBtnCtrl.instance.close();
  }

  // ---- Videos, shares and the purchase -----------------------------------------------------------------

  @clickLock(1)
  onBtnVideoClick(): void {
    this.emit('gamelog', 'Token_click');
    // Kept apart from the way on: a video that ends after the player has left still pays its
    // coins, while onBtnNextClick then returns at once.
    const reward = () => {
      GameData.instance.addKey(COINS);
      GameUtils.showText(formatted(gameWords.coinsAdded.zh, COINS));
      this.emit('gamelog', 'Token_ads');
    };
    this.earn(watchVideo, reward, () => this.onBtnNextClick());
  }

  @clickLock(1)
  onBtnShareClick(): void {
    this.click();
    const platform = Platform.instance;
    const points = switchNumber('staminaPerAds');
    // Which kind of share it is gets decided when the share starts, by whether a recording has
    // begun by then.
    this.earn(
      () => (this.isSharePlain ? platform.shareAppMessage() : platform.shareRecord()),
      () => rewardPower(points),
      () => this.onBtnNextClick(),
    );
  }

  private showNoAd(): void {
    const { btnNoAd } = this.dict;
    const platform = Platform.instance;
    btnNoAd.active = false;
    // The purchase is offered on iOS outside CN, and to players who have not made it yet.
    if (!platform.getIsIOS() || platform.getIsCN() || GameData.instance.getIsRemoveAd()) return;
    btnNoAd.active = true;
    // Starts 125 to the right of its place at the screen's edge and slides in within 0.3 seconds.
    btnNoAd.x = 500;
    tween(btnNoAd, to(0.3, { x: 375 }));
  }

  @clickLock(1)
  onBtnNoAdClick(): void {
    this.emit('gamelog', 'Purchase_NoAD_click');
    // The button is not hidden here; that waits for the event update-isRemoveAd.
    Platform.instance.buyRemoveADs();
  }
  private onRemoveAd(): void {
    this.dict.btnNoAd.active = false;
  }

  // ---- The rating --------------------------------------------------------------------------------------

  onBtnGoodClick(): void {
    this.click();
    this.rate('good');
  }
  onBtnBadClick(): void {
    this.click();
    this.rate('bad');
  }

  /**
   * Null clears the choice, as on opening. Nothing is sent from here, so a player can change
   * thumbs freely and closing reports the final state.
   */
  private rate(rating: 'good' | 'bad' | null): void {
    this.isGood = rating === 'good';
    this.isBad = rating === 'bad';
    const { btnGood, btnBad } = this.dict;
    btnGood.color = this.isGood ? RATED.good : RATED.none;
    btnBad.color = this.isBad ? RATED.bad : RATED.none;
    showThumb(this.spGoodArr, this.isGood);
    showThumb(this.spBadArr, this.isBad);
  }
}

/** A thumb that is chosen falls into its place. */
function showThumb([unselected, selected]: Sprite[], isSelected: boolean): void {
  unselected.node.active = !isSelected;
  selected.node.active = isSelected;
  if (!isSelected) return;
  // A fall that is still running from an earlier tap would pull at the same y, so it is stopped
  // before the thumb is put back up to 100.
  stopAll(selected.node);
  selected.node.y = 100;
  tween(selected.node, to(0.5, { y: 0 }, 'bounceOut'));
}

/** On to the next level by the map, which shows the way there and what the win has brought. */
function leaveByMap(page: UIResultView): void {
  // Switched off at once, so a second tap cannot open the map again.
  page.dict.btnMap.active = false;
  const player = GameData.instance;
  // Has to come before the event, which reads the current level back: after a win at level 3 the
  // map gets 3 and 4.
  player.setCurLevel(page.level + 1);
  page.emit(ResPath.UIHome, page.level, player.getCurLevel());
  void page.onClose();
}

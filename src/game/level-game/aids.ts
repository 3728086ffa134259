/*
 * Handles the clicks by which a player in an unfinished level gets a hint, a skip, or more coins
 * or stamina. Hints and skips turn to coins first and to a video when there are too few, while a
 * top-up never looks at the coins. Where asksBeforeVideos says so, a click asks first instead of
 * starting the video. The count of paid hints lives in LevelGameCtrl.data and the coins in
 * GameData, so both are read afresh at each step.
 */
import { isLevelWon } from '../../component/outcome';
import { audio, clickLock, loadSoon, type Sound } from '../../engine';
import { GameUtils, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { formatted } from '../format';
import { SKIP_PRICE, TIPS_PRICE, VIDEO_COINS } from '../prices';
import { GameData } from '../record';
import { givePower, offerMore } from '../stamina';
import { asksBeforeVideos, switchNumber } from '../switches';
import { afterVideo, afterVideoForLevel } from '../video';
import shared from '../words';
import { LevelGameCtrl } from './ctrl';
import { LevelGameHud } from './hud';

/** The buttons that sell help: a hint, a skip, coins or stamina. */
export class LevelGameAids extends LevelGameHud {
  buttonSound: Sound | null = null;
  /** The level number that is being played in the present mode. */
  level = 0;
  /** From a level's start until its result is taken. */
  isGame = false;

  /**
   * isGame stays true until the result is taken, so a level that was just won has to be ruled out
   * separately.
   */
  private get isUnsolved(): boolean {
    return this.isGame && !isLevelWon();
  }
  /** Help is sold as long as there is an answer that isn't found. */
  private get needsHelp(): boolean {
    return this.isUnsolved && LevelGameCtrl.data.offersHelp;
  }

  /** "level_skip_" becomes "level_skip_1001_007". */
  protected nameFor(event: string, level = this.level): string {
    return `${event}${GameData.instance.getCurModeInstID()}_${padded(level)}`;
  }

  // ---- Hints -------------------------------------------------------------------------------------------

  onBtnTipsClick(): void {
    if (!this.needsHelp) return;
    const player = GameData.instance;
    audio.playEffect(this.buttonSound);
    this.emit('gamelog', this.nameFor('leve_TipsClick_'));
    // A hint paid earlier for this level opens the panel again at no cost.
    if (LevelGameCtrl.data.getTipNumber() >= 1) this.emit(ResPath.UITipsView);
    else if (player.getKey() >= TIPS_PRICE) this.sellHint();
    else if (asksBeforeVideos()) this.emit(ResPath.UIBeforeVideoTip, 0);
    else afterVideoForLevel(() => this.onVideoTipsPaid());
  }

  /** Takes the coins once there is a panel to show the hint on. */
  private sellHint(): void {
    // Noted now, because the player may have moved to another level by the time the panel has
    // loaded.
    const { level } = this;
    const sell = () => {
      const player = GameData.instance;
      if (!this.isValid || this.level !== level || !this.needsHelp) return;
      // Two quick clicks can both wait for the panel. The first sale raises the count, so the
      // second stops here and the coins go only once.
      if (LevelGameCtrl.data.getTipNumber() > 0 || player.getKey() < TIPS_PRICE) return;
      this.onVideoTipsSuccess();
      player.addKey(-TIPS_PRICE);
    };
    // When the panel can't be loaded, no hint is counted and no coins are taken.
    loadSoon('prefab', ResPath.UITipsView).then(sell, () => this.emit('not-loaded', ResPath.UITipsView));
  }

  private onVideoTipsPaid(): void {
    this.onVideoTipsSuccess();
    // The count is already raised, so the first hint logs "tip1_ads".
    this.emit('gamelog', `tip${LevelGameCtrl.data.getTipNumber()}_ads`);
    this.emit('levelVideoTipClose2');
  }

  /** One more hint is paid: it shows. */
  onVideoTipsSuccess(): void {
    // Stored before the panel is told to open, so whoever reads the count from then on finds the
    // new one. Going from 0 to 1 in mode 1001, level 7, logs "level_tip1_1001_007".
    const count = LevelGameCtrl.data.getTipNumber() + 1;
    LevelGameCtrl.data.setTipNumber(count);
    this.emit(ResPath.UITipsView);
    this.updateTipsVideoIcon();
    this.emit('gamelog', this.nameFor(`level_tip${count}_`));
  }

  // ---- Skips -------------------------------------------------------------------------------------------

  @clickLock(1)
  onBtnSkipClick(): void {
    if (!this.isUnsolved || !LevelGameCtrl.data.offersSkip) return;
    audio.playEffect(this.buttonSound);
    // Having enough coins only opens UISkipView; none are taken here. The 1 passed to
    // UIBeforeVideoTip marks a skip, where a hint passes 0.
    if (GameData.instance.getKey() >= SKIP_PRICE) this.emit(ResPath.UISkipView);
    else if (asksBeforeVideos()) this.emit(ResPath.UIBeforeVideoTip, 1);
    else {
      afterVideoForLevel(() => {
        this.onGameSkipSuccess();
        this.emit('gamelog', 'skip_ads');
      });
    }
  }

  /**
   * Does nothing in this class. It runs after a skip's video, before "skip_ads" is logged.
   */
  onGameSkipSuccess(): void {}

  // ---- Coins and stamina -------------------------------------------------------------------------------

  onBtnAddClick(): void {
    // offersHelp isn't asked, so a top-up is open even where no hint is on offer.
    if (!this.isUnsolved) return;
    audio.playEffect(this.buttonSound);
    this.emit('gamelog', 'addkey_click');
    if (asksBeforeVideos()) offerMore();
    else afterVideo(() => this.onAddPaid());
  }

  private onAddPaid(): void {
    const player = GameData.instance;
    // With a stamina system the video pays the points that the staminaPerAds switch gives;
    // otherwise it pays VIDEO_COINS coins.
    if (Platform.instance.getHasPowerSystem()) {
      const points = switchNumber('staminaPerAds');
      givePower(points);
      this.toast(shared.staminaAdded.zh, points);
    } else {
      player.addKey(VIDEO_COINS);
      this.toast(shared.coinsAdded.zh, VIDEO_COINS);
    }
    this.emit('gamelog', 'addkey_ads');
  }

  protected toast(text: string, ...values: unknown[]): void {
    GameUtils.showText(formatted(text, ...values));
  }
}

/** A number with noughts in front, as analytics count them. */
export const padded = (value: number | string): string => GameUtils.getNumFromat(Number(value), 3);

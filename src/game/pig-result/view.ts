import { call, component, delay, Sprite, screen, to, tween } from '../../engine';
import { type ClickEntry, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { rewardPower, WinPage } from '../after-win';
import { formatted } from '../format';
import { GameData } from '../record';
import { switchNumber } from '../switches';
import { watchVideo } from '../video';
import { clicks, write } from '../widget';
import { UIPigResultCtrl, type UIPigResultData } from './ctrl';
import words from './words';

/** The free-stamina panel over a page. */
const FREE_STAMINA = 3;

/** The page after a win on hosts with a gift bar. Each win fills the bar by a step; when it is full, the gift comes. */
@component('UIPigResultView')
export class UIPigResultView extends WinPage {
  data: UIPigResultData | null = null;
  level = 0;
  /** How full the gift bar is, 0 to 1; -1 until it is known. */
  rate = -1;
  /** The bar still fills. */
  isAnim = true;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.pigNext2,
      checkbox: this.onCheckBoxClick,
      btnShare_Page1: this.onBtnShareClick,
      btnRestart_Page1: this.onBtnRestart,
      btnNext0_Page1: this.onBtnNext,
      btnNext1_Page1: this.onBtnNext,
    });
  }

  override onLoadComplete(): void {
    this.data = UIPigResultCtrl.data;
    this.emit('showFullAd');
  }

  override onOpen(): void {
    const platform = Platform.instance;
    this.level = this.data!.getGameLevel();
    this.placeClose();
    this.fillBar();
    const said = this.data!.getConfigByLevel(this.level)?.wintext;
    if (said) write(this, 'lblText', said);
    platform.showBlockAd();
    this.prepareButtons();
    this.dict.checkbox.active = switchNumber('StoryNotTouchMistake') !== 1;
    write(this, 'lblCheck', formatted(words.watch.zh, switchNumber('staminaPerAds')));
    platform.showBannerAd();
  }

  /** Tall phones have none; others get it late, but for a store that looks at the game. */
  private placeClose(): void {
    const { btnClose } = this.dict;
    const isTall = screen.frameWidth / screen.frameHeight < 0.5;
    btnClose.active = !isTall && switchNumber('isAuditing') === 1;
    if (!isTall && !btnClose.active) this.scheduleOnce(() => void (btnClose.active = true), 2);
  }

  private fillBar(): void {
    const player = GameData.instance;
    const bar = this.dict.rangeSprite.get(Sprite);
    // A full bar begins anew, whether its gift was opened or not.
    bar.fillRange = player.getPigRate() % 1;
    player.addResultTimes2(1);
    const percent = giftPercent(player.getResultTimes2(), switchNumber('GiftInterval'));
    this.rate = percent / 100;
    player.setPigRate(this.rate);
    write(this, 'rangeLabel', formatted(words.gift.zh, percent));
    const stop = call(() => void (this.isAnim = false));
    tween(bar, delay(0.5), to(0.5, { fillRange: this.rate }), stop);
  }

  private prepareButtons(): void {
    const player = GameData.instance;
    const { btnRestart_Page1, btnShare_Page1, ButtonIntervalShow } = this.dict;
    const interval = switchNumber('StoryNextButtonMistakeInterval');
    player.addResultButtonClickCount(1);
    const isSecond = interval !== 0 && player.getResultButtonClickCount() % interval === 0;
    if (isSecond) player.setResultButtonClickCount(0);
    this.showNext(isSecond);
    btnShare_Page1.active = Platform.instance.canShare;
    if (!btnShare_Page1.active) btnRestart_Page1.x = 0;
    ButtonIntervalShow.active = false;
    this.scheduleOnce(() => void (ButtonIntervalShow.active = true), switchNumber('NextButtonShowTime'));
  }

  private showNext(isSecond: boolean): void {
    this.dict.btnNext0_Page1.active = !isSecond;
    this.dict.btnNext1_Page1.active = isSecond;
  }

  // ---- The ways on -------------------------------------------------------------------------------------

  onBtnNext(): void {
    if (this.isAnim || this.isLeft) return;
    this.click();
    const { checkbox, check } = this.dict;
    if (checkbox.active && check.active) this.watchAndGoOn();
    else if (GameData.instance.getPower() <= 0) this.emit(ResPath.UIPowerNoEnough, FREE_STAMINA);
    else this.pigNext2();
  }

  private watchAndGoOn(): void {
    const points = switchNumber('staminaPerAds');
    this.showNext(true);
    this.earn(
      watchVideo,
      () => rewardPower(points),
      () => this.pigNext2(),
    );
  }

  /** Closes the page and goes on, once. */
  pigNext2(): void {
    if (this.isLeft) return;
    this.isLeft = true;
    this.onClose();
    this.pigNext();
  }

  /** To the gift when the bar is full, else to the next level. */
  private pigNext(): void {
    if (this.rate === 1) this.emit(ResPath.UIPigReward);
    else if (!this.goHomeAtTheEnd()) this.emit('game-next');
  }

  onBtnRestart(): void {
    if (this.isAnim || this.isLeft) return;
    this.isLeft = true;
    if (this.rate === 1) Platform.instance.hideBannerAd();
    this.onClose();
    this.emit('onRestartBtn', this.level);
  }

  onBtnShareClick(): void {
    if (!this.isAnim) Platform.instance.shareAppMessage();
  }

  onCheckBoxClick(): void {
    this.dict.check.active = !this.dict.check.active;
  }

  override onClose(): Promise<void> {
    Platform.instance.hideBlockAd();
    return super.onClose();
  }

  /** The gift keeps the banner. */
  override onDestroy(): void {
    super.onDestroy();
    if (this.rate !== 1) Platform.instance.hideBannerAd();
  }
}

/** How full the bar is after so many wins: it fills within an interval of them. */
function giftPercent(wins: number, interval: number): number {
  const period = Math.max(1, Math.floor(interval) || 1);
  return Math.floor((100 * (wins % period)) / period) || 100;
}

import {
  audio,
  call,
  clickLock,
  component,
  Figure,
  type Sound,
  screen,
  set,
  stopAll,
  to,
  tween,
} from '../../engine';
import { type ClickEntry, GameUtils, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { rewardPower, WinPage } from '../after-win';
import { GameData } from '../record';
import { switchNumber } from '../switches';
import { watchVideo } from '../video';
import { clicks, write } from '../widget';
import { UIPigRewardCtrl, type UIPigRewardData } from './ctrl';

/** The full width of the bar. */
const BAR = 516;
/** The free-stamina panel over a page. */
const FREE_STAMINA = 3;

/** A golden pig to be broken by fast taps. What falls out is the player's for a video. */
@component('UIPigRewardView')
export class UIPigRewardView extends WinPage {
  hitAudio: Sound | null = null;

  data: UIPigRewardData | null = null;
  /** Taps whose blow is still to come. */
  animHitNum = 0;
  /** A blow runs. */
  isAnim = false;
  /** Blows so far. */
  playEndTimes = 0;
  /** The pig has fallen apart: the player may leave without the reward. */
  isCanGive = false;
  isLookVideo = false;
  private isBroken = false;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnHit: this.onBtnHitClickCallBack,
      btnReward: this.onBtnRewardClickCallBack,
      btnGiveUp: this.onBtnGiveUpClickCallBack,
    });
  }

  override registerEventListener(): void {
    this.on('power-progress', this._updateProgress);
    this.on('power-reward-num', this.onRewardNumChangeCallBack);
  }

  override onLoadComplete(): void {
    this.data = UIPigRewardCtrl.data;
  }

  override onOpen(): void {
    this.showPage();
    this._updateProgress();
    this.report('Gift_appear_');
    Platform.instance.showBlockAd();
  }

  private showPage(): void {
    const isWon = this.data!.getViewPageIndex() === 1;
    this.dict.Normal.active = !isWon;
    this.dict.Reward.active = isWon;
    // Until the pig has fallen apart, its fast taps don't lead past the reward.
    this.dict.btnGiveUp.opacity = this.isCanGive ? 255 : 110;
  }

  // ---- The blows ---------------------------------------------------------------------------------------

  onBtnHitClickCallBack(): void {
    this.animHitNum++;
    this.dict.coinSpine.get(Figure).timeScale = 1;
    this.hit();
    UIPigRewardCtrl.instance.onHit(this.dict.btnGiveUp);
  }

  /** One blow a frame; taps that come faster wait for theirs. */
  private hit(): void {
    if (this.animHitNum > 0 && !this.isAnim) this.strike();
    else if (this.data!.getRewardNum() === this.data!.getHitMaxNum()) this.break();
  }

  private strike(): void {
    this.isAnim = true;
    this.playEndTimes++;
    this.animHitNum--;
    audio.playEffect(this.hitAudio);
    this.showBlow();
    this.scheduleOnce(() => {
      this.isAnim = false;
      this.hit();
      const share = this.playEndTimes / this.data!.getHitMaxNum();
      write(this, 'lblPowerRewardNum', `x${Math.floor(share * switchNumber('staminaPerGift'))}`);
    });
  }

  /** The hammer comes down, the pig gives way, and its cracks grow. */
  private showBlow(): void {
    const { hammer, pigSpine } = this.dict;
    for (const part of [hammer, pigSpine]) stopAll(part);
    tween(hammer, set({ angle: 28 }), to(0.2, { angle: -20 }, 'sineOut'));
    tween(pigSpine, set({ scaleX: 1.1, scaleY: 0.86 }), to(0.25, { scaleX: 1, scaleY: 1 }, 'backOut'));
    for (const [index, hits] of [2, 4, 6].entries())
      this.dict[`crack${index}`].active = this.playEndTimes >= hits;
  }

  /** The pig falls apart, and coins fly out. */
  private break(): void {
    if (this.isBroken) return;
    this.isBroken = true;
    const { pigSpine, coinSpine, hammer } = this.dict;
    const coins = coinSpine.get(Figure);
    hammer.active = false;
    pigSpine.get(Figure).play('sui', 1);
    this.scheduleOnce(() => coins.play('up', 1), 0.4);
    coins.onComplete = (clip) => {
      if (clip !== 'up') return;
      tween(pigSpine, to(0.4, { opacity: 0 }));
      tween(
        coinSpine,
        to(0.4, { opacity: 0 }),
        call(() => this.showReward()),
      );
    };
  }

  /** What fell out takes the pig's place. */
  private showReward(): void {
    const { powerRoot, pigSpine } = this.dict;
    tween(powerRoot, to(0.35, { y: pigSpine.y, scale: 1.9 }, 'backOut'));
    this.scheduleOnce(() => {
      this.isCanGive = true;
      tween(this.dict.btnGiveUp, to(0.2, { opacity: 255 }));
    }, 1);
  }

  _updateProgress(): void {
    const { progBar } = this.dict;
    stopAll(progBar);
    tween(progBar, to(0.2, { width: BAR * this.data!.getProgressNum() }));
  }

  onRewardNumChangeCallBack(): void {
    const data = this.data!;
    if (data.getRewardNum() !== data.getHitMaxNum()) return;
    data.setViewPageIndex(1);
    this.showPage();
  }

  // ---- The ways on -------------------------------------------------------------------------------------

  @clickLock(1)
  onBtnRewardClickCallBack(): void {
    if (this.isLookVideo) return;
    const points = switchNumber('staminaPerGift');
    UIPigRewardCtrl.instance.onReward();
    this.report('Gift_click_');
    const reward = () => {
      this.isLookVideo = true;
      this.report('Gift_ads_');
      rewardPower(points);
    };
    this.earn(watchVideo, reward, () => this.onClose());
  }

  @clickLock(1)
  onBtnGiveUpClickCallBack(): void {
    if (!this.isCanGive || this.isLeft) return;
    if (GameData.instance.getPower() <= 0) {
      this.emit(ResPath.UIPowerNoEnough, FREE_STAMINA);
      return;
    }
    // Closing starts the next level, whose number this is not about.
    const report = this.reportFor('Gift_giveup_');
    this.onClose();
    this.emit('gamelog', report);
  }

  /** Leads on, once: to the next level, or home behind the last one. */
  override async onClose(): Promise<void> {
    if (this.isLeft) return;
    if (this.goHomeAtTheEnd()) return;
    this.isLeft = true;
    this.emit('game-next');
    Platform.instance.hideBlockAd();
    await super.onClose();
  }

  override onDestroy(): void {
    super.onDestroy();
    if (screen.frameWidth / screen.frameHeight < 0.5) Platform.instance.hideBannerAd();
  }

  private report(event: string): void {
    this.emit('gamelog', this.reportFor(event));
  }

  private reportFor(event: string): string {
    const player = GameData.instance;
    const level = GameUtils.getNumFromat(player.getCurLevel(), 3);
    return `${event}${player.getCurModeInstID()}_${level}`;
  }
}

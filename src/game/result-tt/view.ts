/*
 * Runs the page that lies over the result and offers stamina for sharing a clip. On opening it
 * takes two finished texts from its controller's data, shows the last screenshot and, on
 * ByteDance, sets up the share row. A successful share pays the points and then takes the same
 * path as the cross, onBtnNextClick. That method first looks for a new theme, then for the end of
 * the mode, and otherwise starts the next level; once isLeft is set, further calls do nothing.
 */
import { clickLock, component, host, type Picture, RichText, Sprite } from '../../engine';
import { type ClickEntry, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { rewardPower, WinPage } from '../after-win';
import words from '../after-win/words';
import { UIHomeBtnCtrl } from '../home-btn/ctrl';
import { GameData } from '../record';
import { UIResultCtrl } from '../result/ctrl';
import { switchNumber } from '../switches';
import { clicks, write } from '../widget';
import { UIResultView_ttCtrl } from './ctrl';

/** How far the row with the share is raised where the host has no other way on in it. */
const ROW_RISE = 50;

/** Shares the clip of a win. The cross leads on. */
@component('UIResultView_ttView')
export class UIResultView_ttView extends WinPage {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onBtnNextClick,
      btnShareNext: this.onBtnNextClick,
      btnShare: this.onBtnShareClick,
      planeShareBtn: this.onBtnShareClick,
      moreGameNode: this.showMoreGamesModalHandle,
    });
  }

  override onLoadComplete(): void {
    this.emit('showFullAd');
    this.dict.moreGameNode.active = hasMoreGames();
  }

  override onOpen(): void {
    // The result page puts these texts together and sends them along with the event that opens
    // this page.
    const { tt_tipText, tt_levelText } = UIResultView_ttCtrl.data.vo.ttData;
    const { js_tx_wb, lblAim } = this.dict;
    js_tx_wb.active = tt_tipText !== '';
    lblAim.get(RichText).string = tt_tipText;
    write(this, 'levelText', tt_levelText);
    write(this, 'sharePowerLabel', `+${switchNumber('staminaPerAds')}`);
    write(this, 'New Label', words.hot.zh);
    this.showPicture();
    if (Platform.instance.getIsByteDance()) this.offerShare();
  }

  /** The level as it was. Its picture is upside down. */
  private showPicture(): void {
    const taken = host.globals.screenShotPicture as Picture | undefined;
    const { screenShotPicture } = this.dict;
    if (!taken) return;
    screenShotPicture.get(Sprite).frame = taken;
    // Keeps the picture's proportions at the node's width: 300 wide with a picture of 750 by 1334
    // gives a height of 533.6.
    screenShotPicture.height = (screenShotPicture.width * taken.height) / taken.width;
    screenShotPicture.scaleY = -1;
  }

  private offerShare(): void {
    const { btnShareNext, btnShare, btnClose } = this.dict;
    btnShareNext.active = false;
    btnShare.parent!.y += ROW_RISE;
    const pause = switchNumber('Shareswitch');
    btnClose.active = pause === 0;
    // With a pause of 3 the cross comes after three seconds; with 0 it is there at once and no
    // timer is set.
    if (pause !== 0) this.scheduleOnce(() => void (btnClose.active = true), pause);
    Platform.instance.record(false);
  }

  @clickLock(1)
  onBtnNextClick(): void {
    if (this.isLeft) return;
    this.click();
    const theme = GameData.instance.getNewGameMode();
    if (theme) this.announce(theme);
    else if (!this.goHomeAtTheEnd()) {
      // Set before the event goes out, so a call that comes back in meanwhile stops at the check
      // above.
      this.isLeft = true;
      this.emit('game-next');
      this.closePages();
      this.emit('closeUIResult');
    }
  }

  /** A new theme has opened: its announcement leads on when it closes. */
  private announce(theme: number): void {
    this.isLeft = true;
    const announce = () => this.emit(ResPath.UIGameModeUnlockTips, theme);
    // Passed for success and failure alike: if closing fails, the player still gets the
    // announcement and is not left without a way on.
    this.closePages().then(announce, announce);
  }

  /**
   * The promise is that of the result page underneath; the close of this page is started but not
   * waited for.
   */
  private closePages(): Promise<void> {
    this.onClose();
    UIHomeBtnCtrl.instance.close();
    return UIResultCtrl.instance.close();
  }

  @clickLock(1)
  onBtnShareClick(): void {
    this.click();
    // Read at the tap, so a switch that changes during the share does not change the reward.
    const points = switchNumber('staminaPerAds');
    this.earn(
      () => Platform.instance.shareRecord(),
      () => rewardPower(points),
      () => this.onBtnNextClick(),
    );
  }

  showMoreGamesModalHandle(): void {
    Platform.instance.showMoreGamesModal();
  }
}

/** Apple's rules keep other games out. */
function hasMoreGames(): boolean {
  // Where the host has no tt object the call throws, and the button for other games stays hidden.
  try {
    return host.globals.tt.getSystemInfoSync().platform !== 'ios';
  } catch {
    return false;
  }
}

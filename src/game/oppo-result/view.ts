import { clickLock, component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { Platform } from '../../platform';
import { rewardPower, WinPage } from '../after-win';
import { switchNumber } from '../switches';
import { watchVideo } from '../video';
import { clicks } from '../widget';

/** What the video gives. */
const POINTS = 7;

/** Offers a video for stamina in the place of the result's own way on. The result moves on for it. */
@component('UIOppoResultView')
export class UIOppoResultView extends WinPage {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnVideoNext: this.onBtnVideoOppoClick, btnNext: this.onBtnNext });
  }

  override onLoadComplete(): void {
    const { btnNext, btnVideoNext } = this.dict;
    btnVideoNext.active = Platform.instance.getHasVideos();
    btnNext.active = false;
    this.emit('gamelog', 'Token_appear');
    this.scheduleOnce(() => void (btnNext.active = true), switchNumber('ResultShowNextInterval'));
  }

  @clickLock(1)
  onBtnVideoOppoClick(): void {
    this.emit('gamelog', 'Token_click');
    const reward = () => {
      rewardPower(POINTS);
      this.emit('gamelog', 'Token_ads');
    };
    this.earn(watchVideo, reward, () => this.moveOn());
  }

  @clickLock(1)
  onBtnNext(): void {
    this.moveOn();
  }

  private moveOn(): void {
    if (this.isLeft) return;
    this.isLeft = true;
    this.onClose();
    this.emit('oppo_onBtnNextClick');
  }
}

/*
 * Offers two ways on after a win. Both buttons end in moveOn, the share button by way of earn,
 * which gets the share, the gift and the way on as three callbacks.
 */
import { clickLock, component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { Platform } from '../../platform';
import { showShareLater, WinPage } from '../after-win';
import { givePower } from '../stamina';
import { switchNumber } from '../switches';
import { clicks, write } from '../widget';

/** Offers a share for stamina beside the way on. The result moves on for it. */
@component('UIShareQqView')
export class UIShareQqView extends WinPage {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnNext: this.onBtnNext, btnShare: this.onBtnShare });
  }

  override onLoadComplete(): void {
    write(this, 'sharePowerLabel', `+${switchNumber('staminaPerAds')}`);
    showShareLater(this, this.dict.btnShare, Platform.instance.canShare);
  }

  @clickLock(1)
  onBtnNext(): void {
    this.click();
    this.moveOn();
  }

  @clickLock(1)
  onBtnShare(): void {
    this.click();
    // Read before the share begins, so that the gift stays the same however long the share takes.
    const points = switchNumber('staminaPerAds');
    this.earn(
      () => Platform.instance.shareAppMessage(),
      () => givePower(points),
      () => this.moveOn(),
    );
  }

  private moveOn(): void {
    // A tap on the other button can come while a share is pending; the flag lets 'onGameNext' out
    // once.
    if (this.isLeft) return;
    this.isLeft = true;
    this.onClose();
    this.emit('onGameNext');
  }
}

/*
 * Takes the price from the player's coins, then sends 'game-skip' and closes. The panel does not
 * skip the level itself: that is left to whoever listens for the event.
 */
import { isLevelWon, LevelEvent } from '../../component/outcome';
import { audio, clickLock, component, type Sound } from '../../engine';
import type { ClickEntry } from '../../frame';
import { SKIP_PRICE } from '../prices';
import { GameData } from '../record';
import { clicks, DialogView } from '../widget';

/** Sells the way past a level for coins. */
@component('UISkipView')
export class UISkipView extends DialogView<'btnClose' | 'btnOK'> {
  buttonSound: Sound | null = null;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onClose, btnOK: this.onBtnOKClick });
  }

  override onLoadComplete(): void {
    // A level that is won needs no skip.
    for (const event of [LevelEvent.Won, 'game-result'] as const) this.on(event, this.onClose);
  }

  @clickLock(1)
  onBtnOKClick(): void {
    audio.playEffect(this.buttonSound);
    // Exactly the price is enough. With less, or once the level is won, nothing is paid or sent,
    // and this tap leaves the panel open.
    if (isLevelWon() || GameData.instance.getKey() < SKIP_PRICE) return;
    GameData.instance.addKey(-SKIP_PRICE);
    this.emit('game-skip');
    this.onClose();
  }
}

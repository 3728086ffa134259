import { component } from '../../engine';
import { type ClickEntry, GameUtils, Manager, ResPath } from '../../frame';
import { formatted } from '../format';
import { VIDEO_COINS } from '../prices';
import { GameData } from '../record';
import { afterVideo } from '../video';
import { clicks, DialogView } from '../widget';
import shared from '../words';

/** Gives coins for each video that is watched; it stays open for the next one. */
@component('UIAddKeyView')
export class UIAddKeyView extends DialogView<'btnClose' | 'btnVideo'> {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onClose, btnVideo: this.onBtnVideoClick });
  }

  /** The balance above the panel. Over a panel that shows it already, it isn't this one's to take away. */
  private ownsBalance = false;

  override onOpen(): void {
    this.ownsBalance ||= !Manager.UI.isOpen(ResPath.UICurrency);
    this.emit(ResPath.UICurrency);
  }

  override onClose(): Promise<void> {
    const closing = super.onClose();
    closing.then(
      () => {
        if (this.ownsBalance) Manager.UI.close(ResPath.UICurrency);
      },
      () => {},
    );
    return closing;
  }

  onBtnVideoClick(): void {
    afterVideo(() => {
      GameData.instance.addKey(VIDEO_COINS);
      GameUtils.showText(formatted(shared.coinsAdded.zh, VIDEO_COINS));
      this.emit('gamelog', 'addkey_ads');
    });
  }
}

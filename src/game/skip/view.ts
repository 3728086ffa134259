import { audio, clickLock, component, type Sound } from '../../engine';
import { type ClickEntry, View } from '../../frame';
import { SKIP_PRICE } from '../prices';
import { GameData } from '../record';
import { UISkipCtrl, type UISkipData } from './ctrl';

/** Sells the way past a level for coins. */
@component('UISkipView')
export class UISkipView extends View {
  buttonSound: Sound | null = null;
  data: UISkipData | null = null;

  clickHandlers(): ClickEntry[] {
    return [
      [this.dict.btnClose, this.onClose, this],
      [this.dict.btnOK, this.onBtnOKClick, this],
    ];
  }

  onLoadComplete(): void {
    this.data = UISkipCtrl.data;
  }

  @clickLock(1)
  onBtnOKClick(): void {
    audio.playEffect(this.buttonSound);
    if (GameData.instance.getKey() < SKIP_PRICE) return;
    GameData.instance.addKey(-SKIP_PRICE);
    this.emit('game-skip');
    this.onClose();
  }
}

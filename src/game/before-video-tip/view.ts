import { component } from '../../engine';
import { type ClickEntry, ResPath } from '../../frame';
import { GameData } from '../record';
import { afterVideoForLevel } from '../video';
import { clicks, DialogView, write } from '../widget';
import shared from '../words';
import { UIBeforeVideoTipCtrl, type UIBeforeVideoTipData } from './ctrl';
import words from './words';

type Part = 'btnClose' | 'btnConfirm' | 'noText' | 'tipText' | 'yesText';

/** Asks before the video that pays for a hint or a skip. */
@component('UIBeforeVideoTipView')
export class UIBeforeVideoTipView extends DialogView<Part> {
  data: UIBeforeVideoTipData | null = null;
  /** Hints paid here since the panel opened. */
  tipsNum = 0;
  panelType = 0;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onClose, btnConfirm: this.onConfirm });
  }

  override onLoadComplete(): void {
    this.data = UIBeforeVideoTipCtrl.data;
    // Some levels solve themselves in the end: what is said about them goes with them.
    this.on('game-result', this.onClose);
    this.panelType = this.data.getPanelType();
    // Before the video of a hint it says what stands in its scene.
    if (this.panelType !== 1) return;
    write(this, 'tipText', words.skipLevel.zh);
    write(this, 'noText', words.noSkip.zh);
    write(this, 'yesText', shared.skip.zh);
  }

  onConfirm(): void {
    afterVideoForLevel(() => {
      if (this.panelType === 1) this.skip();
      else this.showHint();
    });
  }

  private showHint(): void {
    this.tipsNum++;
    GameData.instance.setTipNumber(this.tipsNum);
    this.emit(ResPath.UITipsView, true);
    this.emit('game_tipsNum');
    this.onClose();
    this.emit('gamelog', `tip${this.tipsNum}_ads`);
    this.emit('levelVideoTipClose2');
  }

  private skip(): void {
    this.onClose();
    this.emit('game-skip');
    this.emit('gamelog', 'skip_ads');
  }
}

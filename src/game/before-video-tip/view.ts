import { component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { LevelGameCtrl } from '../level-game/ctrl';
import { afterVideoForLevel } from '../video';
import { clicks, DialogView, write } from '../widget';
import shared from '../words';
import { UIBeforeVideoTipCtrl, type UIBeforeVideoTipData } from './ctrl';
import words from './words';

type Part = 'btnClose' | 'btnConfirm' | 'lblTitle' | 'noText' | 'tipText' | 'yesText';

/** Asks before the video that pays for a hint or a skip. */
@component('UIBeforeVideoTipView')
export class UIBeforeVideoTipView extends DialogView<Part> {
  data: UIBeforeVideoTipData | null = null;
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
    write(this, 'lblTitle', shared.skip.zh);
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
    this.emit('onVideoTips');
    this.onClose();
    this.emit('gamelog', `tip${LevelGameCtrl.data.getTipNumber()}_ads`);
    this.emit('levelVideoTipClose2');
  }

  private skip(): void {
    this.onClose();
    this.emit('game-skip');
    this.emit('gamelog', 'skip_ads');
  }
}

import { component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { clicks, DialogView } from '../widget';

/** Asks whether to leave the level, and offers its answer. */
@component('UIGiveUpCurrentLevelView')
export class UIGiveUpCurrentLevelView extends DialogView<'btnClose' | 'btnClose2' | 'btnVideo'> {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onClose2, btnClose2: this.onClose2, btnVideo: this.onVideo });
  }

  override onLoadComplete(): void {
    this.on('levelVideoTipClose2', this.onHintPaid);
    // Some levels solve themselves in the end: what is said about them goes with them.
    this.on('game-result', this.onClose);
  }

  onClose2(): void {
    this.emit('onBtnBackClick2');
    this.onClose();
  }

  /** Asks the runner for the hint. */
  onVideo(): void {
    this.emit('onBtnTipsClick');
  }

  /** The player stays in the level. */
  private onHintPaid(): void {
    this.onClose();
  }
}

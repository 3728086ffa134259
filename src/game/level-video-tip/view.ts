import { component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { Platform } from '../../platform';
import { hasVideoRow } from '../switches';
import { afterVideoForLevel } from '../video';
import { clicks, DialogView } from '../widget';

type Part = 'btnClose' | 'btnClose2' | 'btnConfirm' | 'btnGroup2' | 'btnVideo2';

/** Offers a clue for a video to a player who is stuck. */
@component('UILevelVideoTipView')
export class UILevelVideoTipView extends DialogView<Part> {
  override comesUnasked = true;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onClose2,
      btnClose2: this.onClose2,
      btnConfirm: this.onConfirm,
      btnVideo2: this.onConfirm,
    });
  }

  override onLoadComplete(): void {
    this.on('levelVideoTipClose2', this.onClose2);
    this.on('level-won', this.onClose2);
    const hasRow = hasVideoRow();
    this.dict.btnGroup2.active = hasRow;
    this.dict.btnConfirm.active = !hasRow;
  }

  /** The stuck player's time begins anew. */
  onClose2(): void {
    this.emit('levelVideoTipResetTimer');
    this.onClose();
  }

  onConfirm(): void {
    afterVideoForLevel(() => {
      this.emit('onVideoTips');
      this.onClose2();
    });
  }

  override onDestroy(): void {
    super.onDestroy();
    const platform = Platform.instance;
    if (platform.getIsOppo() || platform.getIsQQ()) platform.hideNativeBanner();
  }
}

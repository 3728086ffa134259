/*
 * Fits the invitation to the host once it has loaded, and sends the player to the account on
 * confirm. On Kuaishou a callback reports the follow; it emits hideFollowBtn, which closes the
 * floating badge, and then closes this panel.
 */
import { component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { Platform, settings } from '../../platform';
import { DialogView, write } from '../widget';
import words from './words';

type Part = 'btnClose' | 'btnConfirm' | 'btnText' | 'tipTextLabel' | 'tipTextLabel2' | 'titleLabel';

/** Invites the player to follow the official account, where the host has one. */
@component('UIFollowPanelView')
export class UIFollowPanelView extends DialogView<Part> {
  override clickHandlers(): ClickEntry[] {
    return [
      [this.dict.btnClose, () => this.onClose(), this],
      [this.dict.btnConfirm, this.onConfirm, this],
    ];
  }

  override onLoadComplete(): void {
    this.updateView();
  }

  updateView(): void {
    const platform = Platform.instance;
    write(this, 'btnText', words.go.zh);
    if (platform.getIsKs()) {
      write(this, 'titleLabel', words.titleKuaishou.zh);
      write(this, 'tipTextLabel', words.tipKuaishou.zh);
      write(this, 'tipTextLabel2', settings.contacts.kuaishou);
    } else {
      // Without a second line below it, the tip moves from y 20 to the middle.
      this.dict.tipTextLabel.y = 0;
      write(this, 'tipTextLabel2', '');
    }
    // The title needs no writing here, since the prefab starts with the Douyin one.
    if (platform.getIsByteDance()) write(this, 'tipTextLabel', words.tipDouyin.zh);
  }

  onConfirm(): void {
    const platform = Platform.instance;
    if (platform.getIsByteDance()) platform.follow();
    if (platform.getIsKs()) platform.follow(() => this.onFollowed());
  }

  private onFollowed(): void {
    this.emit('hideFollowBtn');
    // The callback may come after the panel has gone, so the badge is told first and only a panel
    // that still exists is closed.
    if (this.isValid) this.onClose();
  }
}

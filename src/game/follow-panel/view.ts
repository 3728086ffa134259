import { component, Label } from '../../engine';
import type { ClickEntry } from '../../frame';
import { Platform, settings } from '../../platform';
import { DialogView } from '../widget';
import words from './words';

/** Invites the player to follow the official account, where the host has one. */
@component('UIFollowPanelView')
export class UIFollowPanelView extends DialogView {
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
    this.write('btnText', words.go.zh);
    if (platform.getIsKs()) {
      this.write('titleLabel', words.titleKuaishou.zh);
      this.write('tipTextLabel', words.tipKuaishou.zh);
      this.write('tipTextLabel2', settings.contacts.kuaishou);
    } else {
      this.dict.tipTextLabel.y = 0;
      this.write('tipTextLabel2', '');
    }
    if (platform.getIsByteDance()) this.write('tipTextLabel', words.tipDouyin.zh);
  }

  onConfirm(): void {
    const platform = Platform.instance;
    if (platform.getIsByteDance()) platform.follow();
    if (platform.getIsKs()) platform.follow(() => this.onFollowed());
  }

  private onFollowed(): void {
    this.emit('hideFollowBtn');
    if (this.isValid) this.onClose();
  }

  private write(name: string, text: string): void {
    this.dict[name].get(Label).string = text;
  }
}

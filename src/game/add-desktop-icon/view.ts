import { component, host } from '../../engine';
import { type ClickEntry, GameUtils, View } from '../../frame';
import { Platform } from '../../platform';
import { formatted } from '../format';
import words from './words';

/** Puts the game on the desktop, where the host can do that and hasn't yet. */
@component('AddDesktopIconView')
export class AddDesktopIconView extends View<'btnAddDesktopIcon'> {
  override clickHandlers(): ClickEntry[] {
    return [[this.dict.btnAddDesktopIcon, this.btnAddDesktopIcon, this]];
  }

  override onLoadComplete(): void {
    this.show(false);
    Platform.instance.hasShortcutInstalled().then(
      () => this.show(true),
      () => {},
    );
  }

  btnAddDesktopIcon(): void {
    if (!Platform.instance.getIsOppo()) return;
    Platform.instance.hasShortcutInstalled().then(
      () => host.globals.qg.installShortcut?.({ complete: () => this.onInstalled() }),
      () => {},
    );
  }

  /** The host doesn't tell whether the player agreed: the desktop does, a little later. */
  private onInstalled(): void {
    if (!this.isValid) return;
    this.scheduleOnce(() => {
      host.globals.qg.hasShortcutInstalled({ success: (isInstalled: boolean) => this.tell(isInstalled) });
    }, 1);
  }

  private tell(isInstalled: boolean): void {
    GameUtils.showText(formatted(isInstalled ? words.added.zh : words.failed.zh));
    if (isInstalled) this.show(false);
  }

  private show(isShown: boolean): void {
    if (this.isValid) this.dict.btnAddDesktopIcon.active = isShown;
  }
}

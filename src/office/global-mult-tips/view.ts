/*
 * Answers the clover dialog's two buttons: both close it, and btnGoto first sends 'goto-map'.
 */
import { component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { clicks } from '../../game/widget';
import { OfficeView } from '../officeView';
import { UIGlobalMultTipsCtrl } from './ctrl';

type Part = 'btnClose' | 'btnGoto';

/** What the clover does, and where it grows. */
@component('UIGlobalMultTipsView')
export class UIGlobalMultTipsView extends OfficeView<Part> {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: () => UIGlobalMultTipsCtrl.instance.close(),
      btnGoto: this.onBtnGotoClick,
    });
  }

  private onBtnGotoClick(): void {
    // The prefab makes this button silent, so the handler calls click itself.
    this.click();
    this.emit('goto-map');
    void UIGlobalMultTipsCtrl.instance.close();
  }
}

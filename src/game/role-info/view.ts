import { component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { clicks, DialogView } from '../widget';

/** The player's own figure, who talks big. */
@component('UIRoleInfoView')
export class UIRoleInfoView extends DialogView<'btnClose'> {
  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onClose });
  }
}

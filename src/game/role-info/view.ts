import { component } from '../../engine';
import type { ClickEntry } from '../../frame';
import { DialogView } from '../widget';

/** The player's own figure, who talks big. */
@component('UIRoleInfoView')
export class UIRoleInfoView extends DialogView {
  clickHandlers(): ClickEntry[] {
    return [[this.dict.btnClose, this.onClose, this]];
  }
}

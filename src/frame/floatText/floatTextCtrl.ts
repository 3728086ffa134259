/*
 * Turns an event on the toast's path into an open view. The constructor sets the static data that
 * the view picks up on loading, so the controller must exist by then.
 */
import { eUITranstorm } from '../manager/effectTween';
import { Manager } from '../manager/manager';
import { eLayer } from '../manager/uiManager';
import { Ctrl } from '../mvcs';
import { ResPath } from '../resPath';
import { FloatTextData, type ToastRequest } from './floatTextData';

/** Shows short texts that rise and fade, above everything. */
export class FloatTextCtrl extends Ctrl {
  static instance: FloatTextCtrl;
  static data: FloatTextData;

  constructor() {
    super();
    FloatTextCtrl.instance = this;
    FloatTextCtrl.data = new FloatTextData();
  }

  override registerEventListener(): void {
    this.on(ResPath.UIFloatText, this.onOpenFloatTextView);
  }

  onOpenFloatTextView(request: ToastRequest): void {
    // Stored before opening, since the view reads it from there. There is one slot, so a newer
    // request replaces the older.
    FloatTextCtrl.data.vo.cusData = request;
    Manager.UI.open(ResPath.UIFloatText, eLayer.Max, eUITranstorm.None);
  }
}

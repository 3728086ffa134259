import { eUITranstorm } from '../manager/effectTween';
import { Manager } from '../manager/manager';
import type { eLayer } from '../manager/uiManager';
import type { ViewPath } from '../resPath';
import { unawaited } from '../unawaited';
import { Ctrl } from './ctrl';
import type { Data } from './data';

interface Opening<D extends Data | null> {
  path: ViewPath;
  layer: eLayer;
  effect?: eUITranstorm;
  showMask?: boolean;
  /** What the screen keeps or is told: `data` of the controller. */
  record?: new () => D;
  /** At this event it goes, also when it comes only later: another screen opens, or the one below has gone. */
  yieldsTo?: keyof GameEvents;
}

/**
 * The base of a controller that opens one screen when its path is heard:
 *
 *     export class UIRoleCtrl extends opens({ path: ResPath.UIRole, layer: eLayer.Default }) {}
 *
 * What comes with the event goes to `open`: a subclass may put it into its record first.
 */
export function opens<D extends Data | null = null>({
  path,
  layer,
  effect = eUITranstorm.None,
  showMask = false,
  record,
  yieldsTo,
}: Opening<D>) {
  return class ScreenCtrl extends Ctrl {
    static instance: ScreenCtrl;
    static data: D;

    protected opening: Promise<unknown> = Promise.resolve();

    constructor() {
      super();
      const own = new.target as typeof ScreenCtrl;
      own.instance = this;
      if (record) own.data = new record();
    }

    override registerEventListener(): void {
      this.on(path, this.open);
      if (yieldsTo) this.on(yieldsTo, () => this.close());
    }

    open(..._told: any[]): void {
      this.opening = Manager.UI.open(path, layer, effect, showMask);
    }

    /** Takes the screen away for somebody else, or hides it; one that is still coming in, as soon as it stands. */
    close(destroy = true, effect = -1): Promise<void> {
      const close = () => Manager.UI.close(path, destroy, effect);
      return unawaited(this.opening.then(close, close));
    }
  };
}

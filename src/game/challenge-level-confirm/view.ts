import { component, engine } from '../../engine';
import { type ClickEntry, ResPath } from '../../frame';
import { watchToOpen } from '../challenge-level/watchToOpen';
import { switchNumber } from '../switches';
import { clicks, DialogView } from '../widget';
import { UIChallengeLevelConfirmCtrl, type UIChallengeLevelConfirmData } from './ctrl';

/** Asks whether to give up a challenge level. */
@component('UIChallengeLevelConfirmView')
export class UIChallengeLevelConfirmView extends DialogView<'btnChallenge' | 'btnClose'> {
  data: UIChallengeLevelConfirmData | null = null;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onCloseHandle, btnChallenge: this.onChallenge });
  }

  override onLoadComplete(): void {
    const { btnClose } = this.dict;
    this.data = UIChallengeLevelConfirmCtrl.data;
    if (switchNumber('isAuditing') === 1) return;
    btnClose.active = false;
    this.scheduleOnce(() => {
      btnClose.active = true;
    }, 2);
  }

  onCloseHandle(): void {
    this.onClose();
    engine.loadScene(ResPath.GameScene);
  }

  onChallenge(): void {
    watchToOpen(this, this.data!.getPanelLevel(), () => this.onClose());
  }
}

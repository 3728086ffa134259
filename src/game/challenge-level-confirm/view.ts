import { component, engine } from '../../engine';
import { type ClickEntry, ResPath } from '../../frame';
import { GameData } from '../record';
import { chargeLevel } from '../stamina';
import { switchNumber } from '../switches';
import { afterVideo } from '../video';
import { clicks, DialogView } from '../widget';
import { UIChallengeLevelConfirmCtrl, type UIChallengeLevelConfirmData } from './ctrl';

/** Asks whether to give up a challenge level. */
@component('UIChallengeLevelConfirmView')
export class UIChallengeLevelConfirmView extends DialogView {
  data: UIChallengeLevelConfirmData | null = null;

  clickHandlers(): ClickEntry[] {
    return clicks(this, { btnClose: this.onCloseHandle, btnChallenge: this.onChallenge });
  }

  onLoadComplete(): void {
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
    afterVideo(() => {
      GameData.instance.openChallengeLevel(this.data!.getPanelLevel());
      this.onClose();
      chargeLevel();
    });
  }
}

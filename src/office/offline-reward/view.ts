import { Button, clickLock, component, during, tweenFor } from '../../engine';
import { BigNum, type ClickEntry, TimeUtils } from '../../frame';
import { formatted } from '../../game/format';
import { watchVideo } from '../../game/video';
import { clicks, write } from '../../game/widget';
import { Platform } from '../../platform';
import { figure, OfficeView } from '../officeView';
import { UIOfflineRewardCtrl } from './ctrl';
import words from './words';

/** Seconds until the gold can be taken without a video. */
const PATIENCE = 3;
const COUNT_UP = 1.2;
const TRIPLE = 3;

type Part = 'btnClose' | 'btnReward' | 'btnRewardMult' | 'lblOfflineGold' | 'lblOfflineTime';

/** What the advisers have earned while the player was away. */
@component('UIOfflineRewardView')
export class UIOfflineRewardView extends OfficeView<Part> {
  override comesUnasked = true;
  /** It is collected once, whichever button is quicker. */
  private isTaken = false;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onBtnRewardClick,
      btnReward: this.onBtnRewardClick,
      btnRewardMult: this.onbtnRewardMultClick,
    });
  }

  override onOpen(): void {
    const { data } = UIOfflineRewardCtrl;
    write(
      this,
      'lblOfflineTime',
      formatted(words.time.zh, ...TimeUtils.instance.getDHMS(data.getOfflineTime())),
    );
    this.dict.btnRewardMult.active = Platform.instance.getHasVideos();
    this.countUp(data.getOfflineTimeGold());
    this.buttonCloseAction();
  }

  /** Another page may have collected it, or the video for an earlier absence. */
  override update(): void {
    if (this.isTaken || UIOfflineRewardCtrl.data.getOfflineTime() > 0) return;
    this.isTaken = true;
    void UIOfflineRewardCtrl.instance.close();
  }

  private countUp(gold: BigNum): void {
    const show = (share: number) =>
      write(this, 'lblOfflineGold', figure(new BigNum(gold).mul(new BigNum(share))));
    tweenFor(this, {}, during(COUNT_UP, show, 'cubicOut'));
  }

  private buttonCloseAction(): void {
    this.unscheduleAllCallbacks();
    this.setPatient(true);
    this.scheduleOnce(() => this.setPatient(false), PATIENCE);
  }
  private setPatient(isPatient: boolean): void {
    const { btnClose, btnReward } = this.dict;
    btnClose.active = !isPatient;
    btnReward.opacity = isPatient ? 110 : 255;
    btnReward.getComponent(Button)!.interactable = !isPatient;
  }

  @clickLock(1)
  onBtnRewardClick(): void {
    if (this.isTaken) return;
    this.leave('Offline_X1collect');
    UIOfflineRewardCtrl.instance.reward();
  }

  /** Without the video the gold is still the player's, once. */
  @clickLock(1)
  onbtnRewardMultClick(): void {
    if (this.isTaken) return;
    this.leave('Offline_X3collect_click');
    const { instance } = UIOfflineRewardCtrl;
    const triple = () => {
      // It may have been collected at another visit meanwhile.
      if (UIOfflineRewardCtrl.data.getOfflineTime() === 0) return Platform.instance.keepVideo();
      instance.reward(TRIPLE);
      this.emit('gamelog', 'Offline_X3collect_end');
    };
    watchVideo().then(triple, () => instance.reward());
  }

  private leave(told: string): void {
    this.isTaken = true;
    this.click();
    this.emit('gamelog', told);
    void UIOfflineRewardCtrl.instance.close();
  }
}

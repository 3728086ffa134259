import { LevelEvent } from '../../component/outcome';
import { component, Label, type Picture, Sprite, stopAll, to, tween } from '../../engine';
import { type ClickEntry, SoundItemData } from '../../frame';
import { Platform, settings } from '../../platform';
import { formatted } from '../format';
import { SoundPath } from '../soundDefine';
import { DialogView } from '../widget';
import { UISettingCtrl, type UISettingData } from './ctrl';
import words from './words';

/** Where a switch's knob stands: right when it is on, left when it is off. */
const KNOB = 45;

/** Switches for sound and vibration; on iOS also the way to a game without advertisements. */
@component('UISettingView')
export class UISettingView extends DialogView {
  /** The knob of a switch that is on, and of one that is off. */
  buttonSpFrameArr: Picture[] = [];

  private get data(): UISettingData {
    return UISettingCtrl.data;
  }

  override clickHandlers(): ClickEntry[] {
    const { btnClose, btnVibrate, btnSound, btnBuy, btnRestore } = this.dict;
    return [
      [btnClose, this.onBtnCloseClick, this],
      [btnVibrate, this.onBtnVibrateClick, this],
      [btnSound, this.onBtnSoundClick, this],
      [btnBuy, this.onBtnBuyClick, this],
      [btnRestore, this.onBtnRestoreClick, this],
    ];
  }

  override registerEventListener(): void {
    this.on('buy-removeAdSuc', this.updateButton);
    this.on('settings-joined', this.updateView);
    // A level may win itself meanwhile: they go with it.
    for (const event of [LevelEvent.Solved, 'game-result'] as const) this.on(event, this.onClose);
  }

  override onLoadComplete(): void {
    const service = this.dict['New Label'];
    service.active = Platform.instance.getHasCustomerService();
    service.get(Label).string = formatted(words.service.zh, settings.contacts.service);
  }

  override onOpen(): void {
    this.updateView();
  }

  updateView(): void {
    this.updateVibrate();
    this.updateSound();
    this.updateButton();
  }
  updateVibrate(seconds = 0): void {
    this.turn('Vibrate', this.data.getIsVibrate(), seconds);
  }
  updateSound(seconds = 0): void {
    this.turn('Sound', this.data.getIsSound(), seconds);
  }

  private turn(name: string, isOn: boolean, seconds: number): void {
    const knob = this.dict[`sw${name}`];
    const caption = this.dict[`lbl${name}`];
    knob.get(Sprite).frame = this.buttonSpFrameArr[isOn ? 0 : 1];
    caption.get(Label).string = formatted(isOn ? words.on.zh : words.off.zh);
    const x = isOn ? KNOB : -KNOB;
    caption.x = -x * 0.8;
    stopAll(knob);
    if (seconds > 0) tween(knob, to(seconds, { x }, 'backOut'));
    else knob.x = x;
  }

  /** What the purchase area offers: the purchase, an earlier one, or nothing any more. */
  updateButton(): void {
    const { gouw, btnBuy, btnRestore, btnIsBuy, rows } = this.dict;
    const platform = Platform.instance;
    const [isBought, canRestore] = [this.data.getIsRemoveAd(), this.data.getIsRestore()];
    gouw.active = platform.getIsIOS() && !platform.getIsCN();
    // Alone, the switches stand in the middle.
    if (!gouw.active) rows.y = -10;
    btnBuy.active = !isBought && !canRestore;
    btnRestore.active = !isBought && canRestore;
    btnIsBuy.active = isBought;
  }

  onBtnVibrateClick(): void {
    this.data.setIsVibrate(!this.data.getIsVibrate());
    this.updateVibrate(0.15);
    this.click();
    UISettingCtrl.instance.updateSetting();
  }

  /** Switching the sound off still clicks, switching it on doesn't: that comes with the next touch. */
  onBtnSoundClick(): void {
    this.data.setIsSound(!this.data.getIsSound());
    this.updateSound(0.15);
    this.click();
    UISettingCtrl.instance.updateSetting();
  }

  onBtnBuyClick(): void {
    this.click();
    Platform.instance.buyRemoveADs();
  }
  onBtnRestoreClick(): void {
    this.click();
    Platform.instance.buyRemoveADs(true);
    this.emit('gamelog', 'Purchase_Restore_click');
  }

  onBtnCloseClick(): void {
    this.click();
    this.onClose();
  }

  private click(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }
}

/*
 * Keeps the settings and carries them to where they act. The setters change the record alone;
 * updateSetting then hands sound to Manager.Sound and vibration to Platform, so whoever sets a
 * value has to call it afterwards. A purchase takes another way: the event 'buy-removeAdSuc' marks
 * it in the record and saves it.
 */
import { Data, eLayer, eUITranstorm, Manager, opens, ResPath, VO } from '../../frame';
import { Platform } from '../../platform';

export class UISettingVO extends VO {
  isVibrate = true;
  isSound = true;
  /** The removal of advertisements is bought. */
  isRemoveAd = false;
  /** The store knows of an earlier purchase, which can be restored. */
  isRestore = false;

  /**
   * isRestore is left out because checkRemoveAd works it out from the platform at each opening.
   */
  override saveField(): string[] {
    return ['isVibrate', 'isSound', 'isRemoveAd'];
  }
}

export class UISettingData extends Data<UISettingVO> {
  override NAME = 'UISettingData';
  override _vo = new UISettingVO();

  /** The stored settings act from the start. */
  override init(): void {
    UISettingCtrl.instance.updateSetting();
  }

  /**
   * updateSetting doesn't touch the switches on screen; the event makes an open view redraw them.
   */
  override onJoined(): void {
    UISettingCtrl.instance.updateSetting();
    this.emit('settings-joined');
  }

  getIsVibrate(): boolean {
    return this._vo.isVibrate;
  }
  setIsVibrate(isOn: boolean): void {
    this._vo.isVibrate = isOn;
    this.saveData();
  }
  getIsSound(): boolean {
    return this._vo.isSound;
  }
  setIsSound(isOn: boolean): void {
    this._vo.isSound = isOn;
    this.saveData();
  }
  getIsRemoveAd(): boolean {
    return this._vo.isRemoveAd;
  }
  /**
   * Doesn't save, unlike the setters for sound and vibration; onBuyRemoveAdSuc calls saveData
   * after it.
   */
  setIsRemoveAd(isBought: boolean): void {
    this._vo.isRemoveAd = isBought;
  }
  getIsRestore(): boolean {
    return this._vo.isRestore;
  }
  setIsRestore(canRestore: boolean): void {
    this._vo.isRestore = canRestore;
  }
}

/** Opens the settings, and applies them. */
export class UISettingCtrl extends opens({
  path: ResPath.UISetting,
  layer: eLayer.Default,
  effect: eUITranstorm.Scale,
  showMask: true,
  record: UISettingData,
}) {
  static override instance: UISettingCtrl;

  override registerEventListener(): void {
    super.registerEventListener();
    this.on('buy-removeAdSuc', this.onBuyRemoveAdSuc);
  }

  /**
   * The check comes first, since the view reads isRestore as it opens to choose between buying and
   * restoring.
   */
  override open(): void {
    this.checkRemoveAd();
    super.open();
  }

  updateSetting(): void {
    const { data } = UISettingCtrl;
    Manager.Sound.isSoundON = data.getIsSound();
    Platform.instance.setting.isVibrate = data.getIsVibrate();
    Manager.Sound.soundMute(!data.getIsSound());
  }

  onBuyRemoveAdSuc(): void {
    UISettingCtrl.data.setIsRemoveAd(true);
    UISettingCtrl.data.saveData();
  }

  /** An earlier purchase can be restored in the place of a new one. */
  checkRemoveAd(): void {
    // The flag is set here but not taken back. That does no harm after a purchase, as the view
    // then hides the restore button whatever the flag says.
    const { data } = UISettingCtrl;
    if (!data.getIsRemoveAd() && Platform.instance.getIsPurchaseRemoveAd()) data.setIsRestore(true);
  }
}

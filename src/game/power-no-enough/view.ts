import { call, component, engine, stopAll, to, tween } from '../../engine';
import { type ClickEntry, GameUtils, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { formatted } from '../format';
import { TOY_MODE } from '../modes';
import { GameData } from '../record';
import { chargeLevel, givePower } from '../stamina';
import { hasVideoRow, switchNumber } from '../switches';
import { afterVideo } from '../video';
import { clicks, DialogView, write } from '../widget';
import shared from '../words';
import { UIPowerNoEnoughCtrl, type UIPowerNoEnoughData } from './ctrl';
import words from './words';

/** Why the panel opened. */
const Type = {
  /** A new level would start without stamina. */
  None: 0,
  /** A new level would start with little. */
  Little: 1,
  /** The player asked for more. */
  Asked: 2,
  /** The piggy bank found none. */
  PiggyBank: 3,
} as const;

/** How the panel counts in analytics, by its type. */
const counted: Record<number, string> = { [Type.None]: 'BD_stamina_', [Type.Little]: 'BD_FreeStamina_' };

type Part =
  | 'New Label'
  | 'btnAdd'
  | 'btnClose'
  | 'btnClose_2'
  | 'btnVideo_2'
  | 'dk_01'
  | 'regularNode'
  | 'titleLabel'
  | 'waiting';

/** Gives stamina for a video. Opened by a new level, it also takes the point that the level costs, or ends it. */
@component('UIPowerNoEnoughView')
export class UIPowerNoEnoughView extends DialogView<Part> {
  data: UIPowerNoEnoughData | null = null;
  panelType = 0;
  /** The panel shrinks away, and each tap on it gives again. */
  isNarrowing = false;
  /** The level behind the panel has cost its point, or is left. */
  private isSettled = false;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onCloseHandle,
      btnClose_2: this.onCloseHandle,
      btnAdd: this.onAdd,
      btnVideo_2: this.onAdd,
    });
  }

  override onLoadComplete(): void {
    this.data = UIPowerNoEnoughCtrl.data;
    this.on('adStartPlay', this.onAdStartPlay);
    this.updateView();
  }

  updateView(): void {
    const { btnClose, btnAdd, dk_01, regularNode, waiting } = this.dict;
    this.panelType = this.data!.getPanelType();
    this.comesUnasked = this.panelType !== Type.Asked;
    write(this, 'titleLabel', this.panelType === Type.None ? words.tooLittle.zh : words.freeStamina.zh);
    write(this, 'New Label', `+${switchNumber('staminaPerAds')}`);
    this.report('appear');
    const platform = Platform.instance;
    const hasVideos = platform.getHasVideos();
    const hasRow = hasVideos && hasVideoRow();
    for (const part of [dk_01, btnAdd]) part.active = hasVideos && !hasRow;
    regularNode.active = hasRow;
    waiting.active = !hasVideos;
    btnClose.active = !hasRow && switchNumber('isAuditing') === 1;
    if (!hasRow && !btnClose.active) this.scheduleOnce(() => this.showClose(), 2);
    if (platform.getIsQQ()) platform.showBannerAd();
    if (platform.getIsOppo()) {
      platform.showNativeAdvanceBigBanner(platform.server.getIsOpenByWIPFiled('NativeAdClose'));
    }
  }

  private showClose(): void {
    this.dict.btnClose.active = true;
  }

  onCloseHandle(): void {
    this.onClose();
    if (this.panelType === Type.Little) this.charge();
    if (this.panelType === Type.None) this.leaveLevel();
    this.isSettled = true;
  }

  /** To the list of levels; toys have none, and lead home. */
  private leaveLevel(): void {
    if (GameData.instance.getGameMode() === TOY_MODE) engine.loadScene(ResPath.StartScene);
    else this.emit(ResPath.UILevelSelectView);
  }

  /** Once for each opening, also when a video ends after the panel was closed. */
  private charge(): void {
    if (!this.isSettled) chargeLevel();
    this.isSettled = true;
  }

  onAdd(): void {
    if (this.isNarrowing) {
      GameData.instance.setIsEmitPowerBug(true);
      this.give();
      this.narrow();
      return;
    }
    this.report('click');
    afterVideo(() => this.onWatched());
  }

  private onWatched(): void {
    this.give();
    if (this.panelType !== Type.Asked) this.charge();
    this.report('end');
    if (!this.isValid) return;
    if (this.panelType === Type.Asked && GameData.instance.getHasPowerBug()) this.narrow();
    else this.onClose();
  }

  private give(): void {
    const points = switchNumber('staminaPerAds');
    givePower(points);
    GameUtils.showText(formatted(shared.staminaAdded.zh, points));
  }

  private narrow(): void {
    const { node } = this;
    this.isNarrowing = true;
    node.scale = 1;
    stopAll(node);
    const vanish = call(() => {
      node.opacity = 0;
      node.parent?.destroy();
    });
    tween(node, to(0.8, { scale: 0 }, 'backIn'), vanish);
  }

  private report(event: string): void {
    const name = counted[this.panelType];
    if (name) this.emit('gamelog', name + event);
  }
  private onAdStartPlay(): void {
    this.report('play');
  }
}

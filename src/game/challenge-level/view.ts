import { component, engine } from '../../engine';
import { type ClickEntry, ResPath } from '../../frame';
import { Platform } from '../../platform';
import { formatted } from '../format';
import { GameData } from '../record';
import { hasVideoRow, switchNumbers } from '../switches';
import { clicks, DialogView, write } from '../widget';
import { UIChallengeLevelCtrl, type UIChallengeLevelData } from './ctrl';
import { watchToOpen } from './watchToOpen';
import words from './words';

type Part =
  | 'btnChallenge'
  | 'btnClose'
  | 'btnClose2'
  | 'btnConfirm'
  | 'btnSkip'
  | 'btnSwitch'
  | 'btnVideo'
  | 'checkIcon'
  | 'irregularNode'
  | 'regularNode'
  | 'textLabel'
  | 'tipTextLabel'
  | 'tipTextLabel2'
  | 'UIChallengeLevelConfirm';

/** The gate before a challenge level: a video opens it, or the player skips it. */
@component('UIChallengeLevelView')
export class UIChallengeLevelView extends DialogView<Part> {
  override comesUnasked = true;
  data: UIChallengeLevelData | null = null;
  /** The confirm button plays the video; otherwise it skips the level. */
  isNeedVideo = true;
  /** The tick stands for the video; otherwise for the skip. */
  isLabelNeed = true;

  override clickHandlers(): ClickEntry[] {
    return clicks(this, {
      btnClose: this.onClose,
      btnConfirm: this.onConfirm,
      btnSwitch: this.onSwitch,
      btnVideo: this.lookVideo,
      btnSkip: this.skipHandle,
      btnChallenge: this.onChallenge,
      btnClose2: this.onCloseHandle2,
    });
  }

  override onLoadComplete(): void {
    this.data = UIChallengeLevelCtrl.data;
    this.on('adStartPlay', this.onAdStartPlay);
    this.dict.UIChallengeLevelConfirm.active = false;
    this.updateView();
  }

  updateView(): void {
    const platform = Platform.instance;
    const player = GameData.instance;
    const isNow = platform.getIsByteDance() || platform.getIsKs();
    // The tick offers the skip first where the makers want it so.
    this.isLabelNeed = !switchNumbers('challengeOptions').includes(player.getCurLevel());
    this.isNeedVideo = this.isLabelNeed;
    this.dict.checkIcon.active = true;
    const offer = isNow ? words.watchToPlayNow.zh : words.watchToPlay.zh;
    write(this, 'textLabel', this.isLabelNeed ? offer : words.skipWithoutVideo.zh);
    this.emit('gamelog', 'BD_challenge_appear');
    if (isNow) {
      const opener = player.getLevelMapCfg().get(player.getCurLevel())?.SpecialUnlock ?? 0;
      write(this, 'tipTextLabel', formatted(words.opensAfter.zh, opener));
      write(this, 'tipTextLabel2', formatted(words.opensAfterLevel.zh, opener));
    }
    const hasRow = hasVideoRow();
    this.dict.regularNode.active = hasRow;
    this.dict.irregularNode.active = !hasRow;
    if (!platform.getHasVideos()) this.offerSkipAlone();
  }

  private offerSkipAlone(): void {
    this.isNeedVideo = false;
    for (const part of ['btnSwitch', 'btnVideo'] as const) this.dict[part].active = false;
    for (const told of ['tipTextLabel', 'tipTextLabel2'] as const)
      write(this, told, words.skipWithoutVideo.zh);
  }

  onSwitch(): void {
    const { checkIcon } = this.dict;
    checkIcon.active = !checkIcon.active;
    this.isNeedVideo = checkIcon.active === this.isLabelNeed;
  }

  onConfirm(): void {
    if (this.isNeedVideo) this.lookVideo();
    else this.skipHandle();
  }

  lookVideo(): void {
    this.emit('gamelog', 'BD_challenge_click');
    watchToOpen(this, this.data!.getPanelLevel(), () => {
      this.emit('gamelog', 'BD_challenge_end');
      this.onClose();
    });
  }

  onChallenge(): void {
    watchToOpen(this, this.data!.getPanelLevel(), () => this.onClose());
  }

  /** The skipped level counts as passed. */
  skipHandle(): void {
    const player = GameData.instance;
    this.onClose();
    player.checkTopLevel();
    player.setCurrentIsSuc(true);
    this.emit('game-next');
  }

  onCloseHandle2(): void {
    this.onClose();
    GameData.instance.checkTopLevel();
    engine.loadScene(ResPath.GameScene);
  }

  private onAdStartPlay(): void {
    this.emit('gamelog', 'BD_challenge_play');
  }
}

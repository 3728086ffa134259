/*
 * Runs the tips from opening to leaving. onOpen takes the mode from the controller's data and
 * updateView picks the locked or the opened face. From there the player either closes, which emits
 * game-next, or watches a video, which opens the mode and leads into the game scene. isLeft keeps
 * a second tap from leading on twice, and the unlock itself is kept apart from the move to the
 * scene, so a video that ends late still counts.
 */
import { Cfg, type GameModeRow } from '../../config';
import { component, type Node, RichText } from '../../engine';
import { type ClickEntry, Manager, ResPath, SoundItemData } from '../../frame';
import { Platform } from '../../platform';
import { WinPage } from '../after-win';
import { formatted } from '../format';
import { GameData } from '../record';
import { SoundPath } from '../soundDefine';
import { hasVideoRow, switchNumber } from '../switches';
import { watchVideo } from '../video';
import { GameModeDisplay, write } from '../widget';
import { UIGameModeUnlockTipsCtrl } from './ctrl';
import words from './words';

/** Tells how a locked mode opens, opens it for a video, or announces a mode that has just opened. */
@component('UIGameModeUnlockTipsView')
export class UIGameModeUnlockTipsView extends WinPage {
  gameMode = 0;
  cfg: GameModeRow | null = null;
  title = '';

  override clickHandlers(): ClickEntry[] {
    const { btnClose, btnClose_tt, btnGo, btnVideo, btnVideo_tt } = this.dict;
    return [
      [btnClose, this.onBtnCloseClick, this],
      [btnClose_tt, this.onBtnCloseClick, this],
      [btnGo, this.onBtnCloseClick, this],
      [btnVideo, this.onBtnVideoClick, this],
      [btnVideo_tt, this.onBtnVideoClick, this],
    ];
  }

  /**
   * A mode without a row in the table leaves cfg null; the title is then empty and the condition
   * names level 0.
   */
  override onOpen(): void {
    this.gameMode = UIGameModeUnlockTipsCtrl.data.vo.gameMode;
    this.cfg = Cfg.GameMode.filter({ GameModeID: this.gameMode })[0] ?? null;
    this.title = this.cfg?.Desc ?? '';
    this.updateView();
  }

  /**
   * Runs at opening and again after a video's reward, so it sets both faces each time instead of
   * only switching one on.
   */
  updateView(): void {
    const { btnClose, Unlock, Lock, ImgGameMode, lblDesc, lblGameModeTitle } = this.dict;
    const isOpen = GameData.instance.getGameModeIsUnlock(this.gameMode);
    // Who taps a locked mode asks how it opens.
    this.comesUnasked = isOpen;
    // With isAuditing at 1 the close button is there at once, otherwise it appears after 2
    // seconds.
    btnClose.active = switchNumber('isAuditing') === 1;
    if (!btnClose.active) this.scheduleOnce(() => this.showClose(), 2);
    Unlock.active = isOpen;
    Lock.active = !isOpen;
    ImgGameMode.get(GameModeDisplay).setGameMode(this.gameMode);
    // An opened mode is named in larger letters.
    lblGameModeTitle.active = !isOpen;
    write(this, 'lblTitle', isOpen ? words.unlocked.zh : words.locked.zh);
    write(this, 'lblUnlockDesc', this.title);
    lblDesc.get(RichText).string = formatted(words.condition.zh, this.cfg?.UnlockLevel ?? 0);
    this.layOutVideo();
  }

  private showClose(): void {
    this.dict.btnClose.active = true;
  }

  /**
   * With videos exactly one of btnVideo and tt shows, as hasVideoRow decides; without videos
   * neither does. On ByteDance hosts only the single button's icon is replaced.
   */
  private layOutVideo(): void {
    const { VideoButtonLayout, btnVideo, tt } = this.dict;
    if (Platform.instance.getIsByteDance()) {
      const icon: Node | null = VideoButtonLayout.child('_img');
      Manager.Res.setSprite('vipra3/ui/common/sp_an2', icon);
    }
    const hasVideos = Platform.instance.getHasVideos();
    btnVideo.active = hasVideos && !hasVideoRow();
    tt.active = hasVideos && hasVideoRow();
  }

  /** Closing, and going on, both lead to the next level when one was just won. */
  onBtnCloseClick(): void {
    // Set further down on the first tap, so later ones end here without a sound or an event.
    if (this.isLeft) return;
    this.clickSound();
    // When this returns true the way home is already taken, and neither game-next nor the closing
    // below may follow.
    if (this.goHomeAtTheEnd()) return;
    this.isLeft = true;
    this.emit('game-next');
    this.onClose();
    GameData.instance.setIsNotFirstEnterGameNode(this.gameMode, true);
  }

  /**
   * Each way of closing passes through here, so the new mode is reset and the opener told in one
   * place. closeFunc is cleared because vo outlives the view and the next closing would call it
   * again.
   */
  override onClose(): Promise<void> {
    const { vo } = UIGameModeUnlockTipsCtrl.data;
    GameData.instance.setNewGameMode(0);
    this.emit('gamemode-tipsclose');
    vo.closeFunc?.();
    vo.closeFunc = null;
    return super.onClose();
  }

  /** The mode opens whenever the video ends; it is entered only from the open tips. */
  onBtnVideoClick(): void {
    this.clickSound();
    this.emit('gamelog', `ThemeUnlock_ADS_click_${this.gameMode}`);
    // Stores the unlock first and without a condition, as the view may be gone when the video
    // ends; only the redraw needs a living view.
    const reward = () => {
      GameData.instance.setGameModeUnlockByVideo(this.gameMode, 1);
      // Whatever keeps the player here: no further video is asked for.
      if (this.isValid) this.updateView();
    };
    this.earn(watchVideo, reward, () => this.enterMode());
  }

  /**
   * The mode is set before leaveFor, since the game scene starts with the mode stored in GameData.
   */
  private enterMode(): void {
    const player = GameData.instance;
    player.setGameMode(this.gameMode);
    player.setNewGameMode(0);
    this.emit('gamelog', `ThemeUnlock_level_${this.gameMode}`);
    this.leaveFor(ResPath.GameScene);
    this.emit('gamelog', `ThemeUnlock_ADS_end_${this.gameMode}`);
    player.updateCurUnlockGameModeIndex();
  }

  private clickSound(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }
}

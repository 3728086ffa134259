import { levelPath } from '../config';
import { audio, component, engine, host, type Node, resources, type Sound, touch } from '../engine';
import { type AssetPackage, Manager, ResPath, Scene, unawaited, View } from '../frame';
import { GameData } from '../game';
import { LevelGameCtrl } from '../game/level-game/ctrl';
import { Platform } from '../platform';
import { placeBefore } from './losses';

/** The marker of this scene's music in the player's record. */
const MENU_MUSIC = 1;

/** The root of the start scene: shows the start screen, and does what its host asks for. */
@component('game_start1')
export class GameStart extends Scene {
  /** Until the scene has started once in this run. */
  private static isFirst = true;

  bgm: Sound | null = null;
  /** Where the screen stands, below the dialogs. */
  place: Node | null = null;

  override assetPkg: AssetPackage = {
    prefabs: [
      ResPath.UILevelSelectView,
      ResPath.UILevelGame,
      ResPath.UITTPower,
      ResPath.UIPowerNoEnough,
      ResPath.UIFloatText,
      ResPath.UIFollow,
      ResPath.UIFollowPanel,
      ResPath.UIRole,
    ],
    audios: [],
    spriteframes: [],
  };

  override onLoad(): void {
    super.onLoad();
    this.show(ResPath.UIGameStart, (screen) => {
      const button = screen.getComponent(View)?.dict.btnSetting;
      if (button) button.active = Platform.instance.getHasSetPanel();
      this.emit('start-shown');
    });
  }

  override start(): void {
    this.checkPlatform();
    if (GameStart.isFirst) this.reportStart();
    GameStart.isFirst = false;
    GameData.instance.setCurLevel(GameData.instance.getTopLevel() + 1);
    this.playMusic();
    const before = placeBefore();
    if (!before) return;
    GameData.instance.setGameMode(before.mode);
    engine.loadScene(ResPath.GameScene);
  }

  /** Each host has its own invitations. */
  checkPlatform(): void {
    const platform = Platform.instance;
    if (platform.getIsOppo()) this.emit(ResPath.UIOppoAddDesktopIcon);
    if (platform.getHasFollow() && this.isDOUYIN()) this.emit(ResPath.UIFollow);
    if (platform.getIsKs()) platform.checkFollowState((state) => this.onFollowState(state));
    if (platform.getIsQQ()) {
      platform.showBoxAd(true).then(
        () => GameData.instance.setIsHasBoxAd(true),
        () => {},
      );
    }
    if (platform.getHasMoreBrilliant()) this.show('vipra3/prefabs/ui/oppoAnzhuo/UIOPPOAndroidHomeView');
  }

  isDOUYIN(): boolean {
    try {
      return host.globals.tt?.getSystemInfoSync().appName === 'Douyin';
    } catch {
      return false;
    }
  }

  private onFollowState(state: { errorCode?: number; hasFollow?: boolean } | undefined): void {
    if (state?.errorCode !== 1) {
      host.globals.kwaigame.openUserProfile = null;
      return;
    }
    if (!state.hasFollow) this.emit(ResPath.UIFollow);
    this.emit('refresh_point');
  }

  /** Once in a run: tells who came, and fetches the next level ahead. */
  private reportStart(): void {
    const [platform, player] = [Platform.instance, GameData.instance];
    const day = player.getLoginDay();
    if (player.getCurDayLoginNum() === 1 && day !== 1) {
      this.emit('gamelog', `Day_marker_${day}`, String(player.getTopLevel()));
    }
    this.emit('gamelog', 'game_in');
    this.emit('gamelog', 'game_loading');
    platform.gameLoginDayLog(day);
    platform.gameUserTypeLog(player.getIsNewUser() ? 'new_type' : 'old_type');
    platform.gainDayTime(day);
    platform.authorizeTrack(platform.server.getSwitchAny('tktp'));
    const next = Math.min(player.getTopLevel() + 1, player.getMaxLevel());
    const path = levelPath(LevelGameCtrl.data.getLevelID(next));
    // Where the levels lie comes with the game scene.
    unawaited(resources.load('scene', ResPath.GameScene).then(() => Manager.Assets.loadPrefab(path)));
    if (platform.getIsByteDance()) platform.server.daRenLogin();
  }

  private playMusic(): void {
    if (GameData.bgmID === MENU_MUSIC) return;
    audio.stopAll();
    audio.playMusic(this.bgm);
    GameData.bgmID = MENU_MUSIC;
  }

  /** Puts a screen into the scene itself, when it has come. */
  private show(path: string, shown?: (screen: Node) => void): void {
    Manager.Res.getPrefab(path).then(
      (screen) => {
        if (!this.place?.isValid) return;
        shown?.(this.place.add(screen));
        touch.changePage();
      },
      () => {},
    );
  }
}

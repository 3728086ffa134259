import { component } from '../engine';
import { type AssetPackage, type ClickEntry, eLayer, Manager, ResPath, Scene } from '../frame';
import { GameData, SoundPath } from '../game';
import { switchNumber } from '../game/switches';
import { forgetPlace, placeBefore } from './losses';

/** So many taps, with less than the pause between any two, open the cheat panel. */
const CHEAT_TAPS = 15;
const CHEAT_PAUSE = 2;

/** The root of the game scene: goes on to the first level, or lets the player choose one. */
@component('game_main1')
export class GameMain extends Scene {
  override assetPkg: AssetPackage = { prefabs: [], audios: [SoundPath.buttonClick], spriteframes: [] };

  private taps = 0;
  private sinceTap = 0;

  override clickHandlers(): ClickEntry[] {
    return [[this.dict.btnCheat, this.onBtnCheatClick, this]];
  }

  override registerEventListener(): void {
    this.on('level-select', () => this.emit(ResPath.LevelGame));
  }

  override start(): void {
    // In front of all screens, on the title of each; what lies below is touched all the same.
    Manager.UI.addChild(this.dict.btnCheat, eLayer.Max);
    this.enterGameMode();
  }

  override update(dt: number): void {
    this.sinceTap += dt;
    if (this.sinceTap <= CHEAT_PAUSE) return;
    this.taps = 0;
    this.sinceTap = 0;
  }

  enterGameMode(): void {
    const player = GameData.instance;
    if (player.getGameMode() === player.getNewGameMode()) player.setNewGameMode(0);
    const before = placeBefore();
    forgetPlace();
    // If the way back was lost, the player may have chosen another mode since.
    const isBack = before?.mode === player.getGameMode() && before.level > 0;
    if (isBack || player.getTopLevel() === 0) {
      player.setCurLevel(isBack ? before.level : 1);
      this.emit(ResPath.LevelGame, isBack ? before.row : null);
    } else {
      this.emit(ResPath.UILevelSelectView);
    }
  }

  onBtnCheatClick(): void {
    if (!switchNumber('cheatpanel')) return;
    this.sinceTap = 0;
    this.taps++;
    if (this.taps === CHEAT_TAPS) this.emit(ResPath.UICheatView);
  }
}

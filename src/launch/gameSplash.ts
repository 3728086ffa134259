/*
 * Names the prefab and the two pieces of music in the splash scene's asset package, and writes a
 * line to the log on Oppo and Vivo.
 */
import { component } from '../engine';
import { type AssetPackage, LogUtils, ResPath, Scene } from '../frame';
import { Platform } from '../platform';

/** Loads ahead what the start scene needs. */
@component('game_splash')
export class GameSplash extends Scene {
  override assetPkg: AssetPackage = {
    prefabs: [ResPath.UIGameStart],
    audios: ['vipra3/audios/kvorm_qev_bgmusic', 'vipra3/audios/kvorm_qev_game_bgmusic'],
    spriteframes: [],
  };

  override start(): void {
    if (Platform.instance.getIsOppo() || Platform.instance.getIsVivo()) LogUtils.log('健康公告');
  }
}

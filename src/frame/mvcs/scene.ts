import { Manager } from '../manager/manager';
import { unawaited } from '../unawaited';
import { View } from './view';

/** The paths that a scene loads ahead. */
export interface AssetPackage {
  prefabs: readonly string[];
  audios: readonly string[];
  spriteframes: readonly string[];
}

/** The view on the canvas of a scene. The engine has fitted the canvas before it loads. */
export class Scene extends View {
  /** A subclass sets it in its constructor. */
  assetPkg: AssetPackage = { prefabs: [], audios: [], spriteframes: [] };

  override onLoad(): void {
    super.onLoad();
    this.loadAssetPkg(this.assetPkg);
  }

  /** Hears of each path that has come or failed. */
  onLoadAsserProgressCallBack(_done: number, _total: number): void {}

  loadAssetPkg(pkg: AssetPackage): void {
    this.assetPkg = pkg;
    const { Assets } = Manager;
    const loads = [
      ...pkg.prefabs.map((path) => Assets.loadPrefab(path)),
      ...pkg.audios.map((path) => Assets.loadAudioClip(path)),
      ...pkg.spriteframes.map((path) => Assets.loadSprite(path)),
    ];
    let done = 0;
    const settle = () => this.onLoadAsserProgressCallBack(++done, loads.length);
    for (const load of loads) unawaited(load.then(settle, settle));
  }

  releaseAssetPkg(): void {
    const { prefabs, audios, spriteframes } = this.assetPkg;
    for (const path of [...prefabs, ...audios, ...spriteframes]) Manager.Assets.releaseRes(path);
  }
}

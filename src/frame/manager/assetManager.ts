/*
 * Passes requests for assets on to the engine's resources and notes each single path with its
 * kind, so that it can later be released by path alone. The typed loaders differ only in the kind
 * they hand to the private load, which keeps this list: a path enters it when first asked for and
 * leaves it on release or failure.
 */
import { type Clip, type Picture, type Prefab, type ResourceKind, resources, type Sound } from '../../engine';
import { BaseManager } from '../eventSystem';
import { LogUtils } from '../logUtils';
import { unawaited } from '../unawaited';

/** Loads by path, without an ending. Each thing is loaded once and kept; what failed may be asked for again. */
export class AssetManager extends BaseManager {
  /** What was asked for, until it is released. */
  private readonly _assetsList = new Map<string, ResourceKind>();

  loadPrefab(path: string): Promise<Prefab> {
    return this.load('prefab', path);
  }
  loadSprite(path: string): Promise<Picture> {
    return this.load('picture', path);
  }
  loadSpriteAtlas(path: string): Promise<Record<string, Picture>> {
    return this.load('atlas', path);
  }
  loadAudioClip(path: string): Promise<Sound> {
    return this.load('sound', path);
  }
  loadConfig(path: string): Promise<unknown> {
    return this.load('json', path);
  }
  loadAnimClip(path: string): Promise<Clip> {
    return this.load('clip', path);
  }
  loadAssetsAsync<T>(path: string, kind: ResourceKind): Promise<T> {
    return this.load(kind, path);
  }
  /** Everything of a kind in a folder. */
  loadDir<T>(path: string, kind: ResourceKind): Promise<T[]> {
    // Folders go past load, so what comes this way isn't entered in the list that releaseRes
    // reads.
    return unawaited(resources.loadFolder<T>(kind, path));
  }

  releaseRes(path: string): void {
    const kind = this._assetsList.get(path);
    if (!kind) return;
    LogUtils.load('资源释放： ', path);
    resources.release(kind, path);
    this._assetsList.delete(path);
  }

  override onDestroy(): void {
    // releaseRes deletes the current key during the loop; a Map's iterator allows that and still
    // reaches the rest.
    for (const path of this._assetsList.keys()) this.releaseRes(path);
  }

  private load<T>(kind: ResourceKind, path: string): Promise<T> {
    const loading = resources.load<T>(kind, path);
    if (!this._assetsList.has(path)) {
      this._assetsList.set(path, kind);
      // These handlers only log and tidy the list; the caller holds the original promise, which
      // still rejects on failure.
      loading.then(
        () => LogUtils.load('加载资源成功： ', path),
        (error) => {
          this._assetsList.delete(path);
          LogUtils.error('加载资源失败： ', path, error);
        },
      );
    }
    return loading;
  }
}

import { type Clip, instantiate, Node, type Picture, type Sound, Sprite } from '../../engine';
import { BaseManager } from '../eventSystem';
import type { FigureData } from '../gameUtils';
import { LogUtils } from '../logUtils';
import { ResPath } from '../resPath';
import { unawaited } from '../unawaited';
import type { AssetManager } from './assetManager';

/** Hands out what screens need by path: new nodes, pictures, sounds. */
export class ResManager extends BaseManager {
  readonly resPath = ResPath;
  /** The picture that was last asked for, by sprite. */
  private readonly wanted = new WeakMap<Sprite, string>();

  constructor(private readonly _assetMgr: AssetManager) {
    super();
  }

  /** A new instance of the prefab each time. */
  getPrefab(path: string): Promise<Node> {
    return unawaited(this._assetMgr.loadPrefab(path).then(instantiate));
  }

  /** The picture of that name in the atlas, else the one that lies loose in the folder. */
  getSprite(folder: string, name: string, atlas?: string): Promise<Picture> {
    return unawaited(atlas ? this.fromAtlas(folder, name, atlas) : this.loose(folder, name));
  }

  getAudio(path: string): Promise<Sound> {
    return this._assetMgr.loadAudioClip(path);
  }
  getConfig(path: string): Promise<unknown> {
    return this._assetMgr.loadConfig(path);
  }
  getAnimClip(path: string): Promise<Clip> {
    return this._assetMgr.loadAnimClip(path);
  }
  getSpFrameFromAtlas(folder: string, atlas: string, name: string): Promise<Picture> {
    return this.getSprite(folder, name, atlas);
  }
  /** A picture that all scenes share. */
  getCommon(name: string): Promise<Picture> {
    return this.getSprite('textures/draw/', name, '0-draw');
  }
  /** All that belongs to a figure. */
  getDragonBoneDirAssets(name: string): Promise<FigureData[]> {
    return this._assetMgr.loadDir(`dragonbones/product/${name}`, 'figure');
  }

  /**
   * Shows a picture on a node or sprite as soon as it is there; until then the node is invisible.
   * Of several requests the last one counts; a picture that can't be loaded leaves the old one.
   */
  setSprite(path: string, target: Node | Sprite | null | undefined): void {
    if (!target) return;
    const sprite =
      target instanceof Node ? (target.getComponent(Sprite) ?? target.addComponent(Sprite)) : target;
    this.wanted.set(sprite, path);
    sprite.node.opacity = 0;
    this._assetMgr.loadSprite(path).then(
      (picture) => {
        if (!sprite.isValid || this.wanted.get(sprite) !== path) return;
        sprite.node.opacity = 255;
        sprite.frame = picture;
      },
      () => {
        if (sprite.isValid) sprite.node.opacity = 255;
      },
    );
  }

  /** Shows the picture of an item. */
  setItemSprite(name: string | number, target: Node | Sprite | null | undefined): void {
    this.setSprite(`vipra3/ui/item/${name}`, target);
  }

  private async fromAtlas(folder: string, name: string, atlas: string): Promise<Picture> {
    const pictures = await this._assetMgr.loadSpriteAtlas(folder + atlas).catch(() => null);
    if (pictures && Object.hasOwn(pictures, name)) return pictures[name];
    LogUtils.warn('[ResManager]-----> 图集没有该资源，将进行获取散图');
    return this.loose(folder, name, atlas);
  }

  private async loose(folder: string, name: string, atlas?: string): Promise<Picture> {
    try {
      return await this._assetMgr.loadSprite(folder + name);
    } catch (error) {
      LogUtils.error('[ResManager]----->asset is not exist:', folder + name, '--->atlas are not:', atlas);
      throw error;
    }
  }
}

import { AssetManager } from './assetManager';
import { EffectManager } from './effectManager';
import { ModuleManager } from './moduleManager';
import { NodePoolManager } from './nodePoolManager';
import { RemindManager } from './remindManager';
import { ResManager } from './resManager';
import { SoundManager } from './soundManager';
import { UIManager } from './uiManager';

/** The way to every manager. Each is made when it is first asked for and lives for the whole run. */
export class Manager {
  private static _assetsManager?: AssetManager;
  private static _moduleManager?: ModuleManager;
  private static _soundManager?: SoundManager;
  private static _uiManager?: UIManager;
  private static _resManager?: ResManager;
  private static _nodePool?: NodePoolManager;
  private static _remindManager?: RemindManager;
  private static _effectManager?: EffectManager;

  /** Makes all that don't exist yet, the controllers of the screens first. */
  constructor() {
    void [Manager.Module, Manager.Remind, Manager.Assets, Manager.Sound];
    void [Manager.UI, Manager.Res, Manager.nodePool, Manager.Effect];
  }

  /** Loads by path and keeps what it loaded. */
  static get Assets(): AssetManager {
    Manager._assetsManager ??= new AssetManager();
    return Manager._assetsManager;
  }
  /** The controllers of the screens. */
  static get Module(): ModuleManager {
    Manager._moduleManager ??= new ModuleManager();
    return Manager._moduleManager;
  }
  /** Music and effects, and whether they are heard. */
  static get Sound(): SoundManager {
    Manager._soundManager ??= new SoundManager(Manager.Res);
    return Manager._soundManager;
  }
  /** Opens and closes screens. */
  static get UI(): UIManager {
    Manager._uiManager ??= new UIManager(Manager.Res);
    return Manager._uiManager;
  }
  /** New nodes, pictures and sounds by path. */
  static get Res(): ResManager {
    Manager._resManager ??= new ResManager(Manager.Assets);
    return Manager._resManager;
  }
  /** Nodes that are used again and again. */
  static get nodePool(): NodePoolManager {
    Manager._nodePool ??= new NodePoolManager(Manager.Res);
    return Manager._nodePool;
  }
  /** Red dots. */
  static get Remind(): RemindManager {
    Manager._remindManager ??= new RemindManager(Manager.Res);
    return Manager._remindManager;
  }
  /** Coins that fly to their icon. */
  static get Effect(): EffectManager {
    Manager._effectManager ??= new EffectManager(Manager.nodePool, Manager.UI);
    return Manager._effectManager;
  }

  /** Forgets all managers: for tests. */
  static clear(): void {
    Manager._moduleManager?.onDestroy();
    Manager._soundManager?.offTarget();
    Manager._remindManager?.offTarget();
    Manager._assetsManager = undefined;
    Manager._moduleManager = undefined;
    Manager._soundManager = undefined;
    Manager._uiManager = undefined;
    Manager._resManager = undefined;
    Manager._nodePool = undefined;
    Manager._remindManager = undefined;
    Manager._effectManager = undefined;
  }
}

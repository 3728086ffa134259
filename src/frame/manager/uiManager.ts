import {
  after,
  clock,
  Drawing,
  engine,
  events,
  find,
  guarded,
  InputBlocker,
  loadSoon,
  Node,
  screen,
  touch,
} from '../../engine';
import { LogUtils } from '../logUtils';
import { View } from '../mvcs/view';
import { unawaited } from '../unawaited';
import { EffectTween, eUITranstorm } from './effectTween';
import type { ResManager } from './resManager';

/** Where a screen stands: the higher, the further in front. */
export enum eLayer {
  None,
  Scene,
  Default,
  MainUI,
  Home,
  Sign,
  Panel,
  Common,
  LevelChoose,
  Shop,
  Reward,
  PopPanel,
  Effect,
  Tips,
  Max,
}

/** A screen that was opened and not yet destroyed. */
export interface ViewRecord {
  /** Holds the screen's node and its mask. */
  root: Node;
  /** Nothing when the prefab has no view. */
  comp: View | null;
  path: string;
  openEffect: eUITranstorm;
  effectTween: EffectTween;
  maskColor: unknown;
  mask: Node | null;
}

interface Request {
  path: string;
  layer: number;
  effect: eUITranstorm;
  showMask: boolean;
  maskColor: unknown;
  args: unknown;
}

interface Waiting {
  request: Request;
  resolve(record: Promise<ViewRecord>): void;
  reject(error: Error): void;
}

/** One life of a screen, from the load of its prefab to its destruction. */
interface Slot {
  /** Where it was asked for. */
  scene: Node | null;
  record: ViewRecord | null;
  /** Until the first showing is complete; opens wait meanwhile and closes are refused. */
  isLoading: boolean;
  isOpen: boolean;
  isClosing: boolean;
  queue: Waiting[];
}

const MASK_ALPHA = 170 / 255;
/** Seconds until a thumb that is busy with the game stops for what has come over it. */
const SURPRISE = 0.6;

/** Opens and closes screens by their path, on layers above the scene. */
export class UIManager {
  private _root: Node | null = null;
  private readonly slots = new Map<string, Slot>();
  private surprisedUntil = 0;

  constructor(private readonly res: ResManager) {}

  /** The node that holds all screens of the present scene. */
  get root(): Node {
    if (!this._root?.isValid) this._root = this.initRootNode();
    return this._root;
  }

  /**
   * Shows the screen of a path; resolves when its open effect has ended.
   * An open screen is shown anew without effect, a hidden one keeps its instance; one that is closing refuses.
   */
  open(
    path: string,
    layer: eLayer = eLayer.Default,
    effect: eUITranstorm = eUITranstorm.None,
    showMask = false,
    maskColor?: unknown,
    args?: unknown,
  ): Promise<ViewRecord> {
    return unawaited(this.answer({ path, layer, effect, showMask, maskColor, args }));
  }

  /**
   * Resolves when the screen is gone: destroyed, or hidden for the next open.
   * The effect is the one it was opened with; 0 closes at once. A screen that is loading or closing refuses.
   */
  close(path: string, destroy = true, effect = -1): Promise<void> {
    return unawaited(this.leave(path, destroy, effect));
  }

  /** The game has gone on without a screen that was on its way: should it still come, it doesn't open. */
  forget(path: string): void {
    if (!this.slots.get(path)?.record) this.slots.delete(path);
  }

  /** Whether a screen stands there, or is on its way. */
  isOpen(path: string): boolean {
    const { isOpen, isLoading } = this.slotFor(path);
    return isOpen || isLoading;
  }

  /** Whether a screen stands there that has darkened all behind it. */
  get isCovered(): boolean {
    return [...this.slots.values()].some(({ isOpen, record }) => isOpen && record?.mask?.activeInHierarchy);
  }

  /** Puts any node on a layer. */
  addChild(node: Node, layer: eLayer = eLayer.Default): void {
    this.root.add(node).zIndex = layer;
  }

  /** Screens keep their size when the camera's node is scaled. */
  updateScale(): void {
    const { root } = this;
    root.scaleX = 1 / root.parent!.scaleX;
    root.scaleY = 1 / root.parent!.scaleY;
  }

  cleanRoot(): void {
    this.root.removeAllChildren();
  }

  onDestroy(): void {
    this.slots.clear();
  }

  private initRootNode(): Node {
    const camera = find('Canvas/Main Camera');
    if (!camera) throw new Error('The scene has no "Canvas/Main Camera" to show screens under.');
    const { width, height } = screen;
    const root = new Node('uiRoot').put({ width, height, zIndex: 999 });
    LogUtils.log('初始化视图根节点 w: ', width, 'h: ', height);
    return camera.add(root);
  }

  // ---- Opening -----------------------------------------------------------------------------------------

  private async answer(request: Request): Promise<ViewRecord> {
    const slot = this.slotFor(request.path);
    if (slot.isClosing) throw new Error(`"${request.path}" is closing.`);
    if (!slot.record) this.tellIfMissed(request, slot);
    if (slot.isLoading) {
      return new Promise((resolve, reject) => void slot.queue.push({ request, resolve, reject }));
    }
    try {
      slot.record ??= await this.create(slot, request);
      return await this.show(slot, slot.record, request);
    } catch (error) {
      this.giveUp(slot, error as Error);
      throw error;
    }
  }

  /** The present life of a screen; one whose scene has gone, with its node or before it had one, is over. */
  private slotFor(path: string): Slot {
    const { scene } = engine;
    const known = this.slots.get(path);
    if (known && (known.record ? known.record.root.isValid : known.scene === scene)) return known;
    const slot: Slot = { scene, record: null, isLoading: false, isOpen: false, isClosing: false, queue: [] };
    this.slots.set(path, slot);
    return slot;
  }

  private tellIfMissed({ path, showMask }: Request, slot: Slot): void {
    loadSoon('prefab', path).catch(() => {
      if (this.slotFor(path) !== slot) return;
      // What covers the game comes when it is asked for, or not at all.
      if (showMask) this.forget(path);
      events.emit('not-loaded', path);
    });
  }

  private async create(slot: Slot, { path, effect }: Request): Promise<ViewRecord> {
    slot.isLoading = true;
    const node = await this.res.getPrefab(path);
    if (this.slotFor(path) !== slot) {
      node.destroy();
      throw new Error(`"${path}" came when nobody waited for it any more.`);
    }
    const { width, height } = screen;
    const root = new Node(node.name).put({ width, height });
    node.put({ width, height });
    root.add(node);
    const comp = node.getComponent(View);
    return {
      root,
      comp,
      path,
      openEffect: effect,
      effectTween: new EffectTween(node),
      maskColor: null,
      mask: null,
    };
  }

  private async show(slot: Slot, record: ViewRecord, request: Request): Promise<ViewRecord> {
    const { root, comp, path } = record;
    record.maskColor = request.maskColor;
    if (comp) comp.closeHandler = (destroy) => this.close(path, destroy);
    LogUtils.info('打开UI: ', path);
    this.updateScale();
    root.parent = this.root;
    root.active = true;
    root.zIndex = request.layer;
    if (comp) guarded(() => comp.onOpen(request.args), 'onOpen', comp);
    if (!slot.isOpen) {
      root.setSiblingIndex(Number.POSITIVE_INFINITY);
      const effect = record.effectTween.open(request.effect);
      if (request.showMask) record.mask ??= addMask(root);
      if (comp?.comesUnasked) this.surprisedUntil = clock.time + SURPRISE;
      // The first taps on what comes unasked, and on what comes along with it, were meant for the game.
      const surprise = this.surprisedUntil - clock.time;
      if (surprise > 0) shield(this.root, surprise, request.layer);
      tellChange(record);
      slot.isOpen = true;
      if (!(await effect)) throw new Error(`"${path}" was destroyed while it opened.`);
    }
    slot.isLoading = false;
    this.answerNext(slot);
    if (comp) guarded(() => comp.onOpenCallBack(request.args), 'onOpenCallBack', comp);
    return record;
  }

  /** Replays the open that was asked for last; it finds the screen open and takes the next one in turn. */
  private answerNext(slot: Slot): void {
    const next = slot.queue.pop();
    next?.resolve(this.answer(next.request));
  }

  /** Ends a life that failed to begin, so that the next open tries anew. */
  private giveUp(slot: Slot, error: Error): void {
    slot.isLoading = false;
    for (const waiting of slot.queue.splice(0)) waiting.reject(error);
  }

  // ---- Closing -----------------------------------------------------------------------------------------

  private async leave(path: string, destroy: boolean, effect: number): Promise<void> {
    const slot = this.slots.get(path);
    if (!slot) return;
    if (slot.isLoading || slot.isClosing) throw new Error(`"${path}" is loading or closing.`);
    const { record } = slot;
    if (!record?.root.isValid) return;
    slot.isClosing = true;
    tellChange(record);
    if ((effect === -1 ? record.openEffect : effect) !== eUITranstorm.None) await record.effectTween.close();
    if (destroy) {
      record.root.destroy();
      if (this.slots.get(path) === slot) this.slots.delete(path);
    } else {
      record.root.active = false;
    }
    slot.isClosing = false;
    slot.isOpen = false;
  }
}

/** A page comes or goes. What lets fingers through to what lies behind, such as a toast, changes none. */
function tellChange({ comp }: ViewRecord): void {
  if (comp?.node.touchListeners || comp?.node.touchParts.blocks) touch.changePage();
}

/** Keeps fingers off what a node holds so far: they are still busy with what stood there before. */
function shield(holder: Node, seconds: number, zIndex: number): void {
  const { width, height } = screen;
  const cover = holder.add(new Node('shield').put({ width, height, zIndex }));
  cover.addComponent(InputBlocker);
  after(seconds, () => cover.destroy());
}

/** Darkens what lies behind a screen. It takes no touches: the screen itself blocks them. */
function addMask(root: Node): Node {
  const { width, height } = screen;
  const mask = new Node('mask').put({ width, height, zIndex: -1 });
  const drawing = mask.addComponent(Drawing);
  drawing.fillAlpha = MASK_ALPHA;
  drawing.rect(-width / 2, -height / 2, width, height);
  drawing.fill('#000000');
  return root.add(mask);
}

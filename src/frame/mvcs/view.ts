import { Button, Component, Node, type Touch } from '../../engine';
import { EventSystem } from '../eventSystem';
import { LogUtils } from '../logUtils';
import { unawaited } from '../unawaited';

export type ClickHandler = (event: [touch: Touch]) => unknown;

/** A button (its node or any component on it), the handler, and the view that is `this` of the call. */
export type ClickEntry = readonly (Node | Component | ClickHandler | null | undefined)[];

/** Closes a view; installed by whoever opened it. */
export type CloseHandler = (destroy: boolean, effect: boolean) => Promise<void>;

/**
 * The component on the root of a screen. A screen that names the parts that it works with, as in
 * `View<'btnClose' | 'btnOK'>`, can't misspell them.
 */
export class View<Part extends string = string> extends EventSystem {
  /** All nodes below the view by name, as they were when it loaded. */
  dict = {} as Record<Part, Node>;
  /** How many nodes were visited for `dict`. */
  childNum = 0;
  /** Numbers the names that were met before. */
  count = 0;
  closeHandler: CloseHandler | null = null;
  /** Nobody has tapped for it: the player's thumb is still busy with what it covers. */
  comesUnasked = false;

  override onLoad(): void {
    this._loadAllObj(this.node);
    this._initClickHandlers();
    this.registerEventListener();
    this.onLoadComplete();
  }

  /** Runs each time the view is shown, before its open effect. */
  onOpen(_args?: unknown): void {}
  /** Runs when the view is open and its effect has ended. */
  onOpenCallBack(_args?: unknown): void {}
  /** What the view's buttons do: `[[this.dict.btnClose, this.onClose, this]]`. */
  clickHandlers(): ClickEntry[] {
    return [];
  }
  registerEventListener(): void {}
  /** The last step of loading: `dict` is complete, clicks and events are heard. */
  onLoadComplete(): void {}
  onRefresh(): void {}
  override onDisable(): void {}

  /** Drops all that the view listens to; a subclass adds to it. */
  override onDestroy(): void {
    this.offTarget(this);
  }

  /** Asks whoever opened the view to close it; without `destroy` it is hidden and can be shown again. */
  onClose(destroy: unknown = true, effect: unknown = true): Promise<void> {
    if (this.closeHandler) return this.closeHandler(Boolean(destroy), Boolean(effect));
    return unawaited(Promise.reject(new Error(`"${this.node.name}" was not opened as a view.`)));
  }

  /** Leaves out what is named "_..." or "...copy...", with all below it. */
  private _loadAllObj(node: Node): void {
    if (node.name.startsWith('_') || node.name.includes('copy')) return;
    if (node !== this.node) this.record(node);
    for (const child of node.children) {
      this.childNum++;
      this._loadAllObj(child);
    }
  }

  private record(node: Node): void {
    const dict: Record<string, Node> = this.dict;
    if (!Object.hasOwn(dict, node.name)) dict[node.name] = node;
    else if (node.name !== 'RICHTEXT_CHILD') dict[`${node.name}_${++this.count}`] = node;
  }

  private _initClickHandlers(): void {
    const entries = this.clickHandlers();
    for (const entry of entries) {
      const { node, handler, view } = partsOf(entry);
      if (!node) LogUtils.error('注册按钮事件失败,按钮不存在', entries);
      else if (handler) wire(node, handler, view, this);
    }
  }
}

function partsOf(entry: ClickEntry) {
  let node: Node | null = null;
  let handler: ClickHandler | null = null;
  let view: View | null = null;
  for (const item of entry) {
    if (item instanceof Node) node = item;
    else if (item instanceof View) view = item;
    else if (item instanceof Component) node = item.node;
    else if (typeof item === 'function') handler = item;
  }
  return { node, handler, view };
}

function wire(node: Node, handler: ClickHandler, view: View | null, owner: View): void {
  const button = node.getComponent(Button) ?? node.addComponent(Button);
  button.onClick((touch) => void handler.call(view, [touch]), owner);
}

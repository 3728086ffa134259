import { Component } from './component';
import { guarded } from './errors';
import type { Node } from './node';
import type { Binding } from './prefab';
import type { Touch } from './touch';
import { type Tween, to, tween } from './tween';

/** Hears clicks: touches that start and end on its node while it is interactable. */
export class Button extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['interactable', 'pressScale', 'clicks'];

  interactable = true;
  /** How much the node grows while it is pressed; 1 leaves it. */
  pressScale = 1;
  /** Methods that the scene binds to the click. */
  clicks: readonly Binding[] = [];

  private handlers: { handler: (touch: Touch, text: string) => void; owner: object | null }[] = [];
  private readonly pressedBy = new Set<number>();
  private scaleAtRest = 1;
  private growing: Tween | null = null;

  /** Adds a handler by code. */
  onClick(handler: (touch: Touch, text: string) => void, owner: object | null = null): void {
    if (this.handlers.some((other) => other.handler === handler && other.owner === owner)) return;
    this.handlers.push({ handler, owner });
  }
  offClick(handler?: (touch: Touch, text: string) => void): void {
    this.handlers = handler ? this.handlers.filter((other) => other.handler !== handler) : [];
  }

  onEnable(): void {
    const button = this;
    this.node.touchParts.button = {
      hear: (touch) => this.hear(touch),
      get isInteractable() {
        return button.interactable;
      },
    };
  }
  onDisable(): void {
    this.node.touchParts.button = undefined;
    if (this.pressedBy.size > 0) this.grow(false);
    this.pressedBy.clear();
  }

  private hear(touch: Touch): void {
    if (touch.kind === 'start') {
      if (!this.interactable) return;
      if (this.pressedBy.size === 0) this.grow(true);
      this.pressedBy.add(touch.id);
    } else if (touch.kind !== 'move' && this.pressedBy.delete(touch.id)) {
      if (this.pressedBy.size === 0) this.grow(false);
      if (touch.kind === 'end' && this.interactable) this.click(touch);
    }
  }

  private click(touch: Touch): void {
    const event = { ...touch, target: this.node, currentTarget: this.node };
    for (const { node, type, method, text } of this.clicks) {
      const target = (node as Node).getComponent(type) as Record<string, any> | null;
      if (typeof target?.[method] === 'function')
        guarded(() => target[method](event, text), `click "${method}"`, target);
    }
    for (const { handler, owner } of this.handlers) {
      if ((owner as { isValid?: boolean } | null)?.isValid === false) continue;
      guarded(() => handler.call(owner, event, ''), 'click', owner ?? this);
    }
  }

  private grow(isPressed: boolean): void {
    if (this.pressScale === 1) return;
    // Pressed again on the way back, it still returns to where it began.
    if (isPressed && (!this.growing || this.growing.isOver)) this.scaleAtRest = this.node.scale;
    this.growing?.stop();
    this.growing = tween(this.node, to(0.1, { scale: this.scaleAtRest * (isPressed ? this.pressScale : 1) }));
  }
}

/** Keeps touches from all that lies behind its node and from the nodes above it. */
export class InputBlocker extends Component {
  static override readonly isEngineOwn = true;

  onEnable(): void {
    this.node.touchParts.blocks = true;
  }
  onDisable(): void {
    this.node.touchParts.blocks = false;
  }
}

import { Component } from './component';
import { guarded } from './errors';
import { isDead } from './listeners';
import type { Node } from './node';
import type { Touch } from './touch';
import { type Tween, to, tween } from './tween';

/** Hears clicks: touches that start and end on its node while it is interactable. */
export class Button extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['interactable', 'pressScale'];

  interactable = true;
  /** How much the node grows while it is pressed; 1 leaves it. */
  pressScale = 1;

  private handlers: { handler: (touch: Touch, text: string) => void; owner: object | null }[] = [];
  private readonly pressedBy = new Set<number>();
  private scaleAtRest = 1;
  private growing: Tween | null = null;

  /** Adds a handler by code. */
  onClick(handler: (touch: Touch, text: string) => void, owner: object | null = null): void {
    if (this.handlers.some((other) => other.handler === handler && other.owner === owner)) return;
    this.handlers.push({ handler, owner });
  }

  override onEnable(): void {
    const button = this;
    this.node.touchParts.button = {
      hear: (touch) => this.hear(touch),
      get isInteractable() {
        return button.interactable;
      },
    };
  }
  override onDisable(): void {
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
    for (const { handler, owner } of this.handlers) {
      if (isDead(owner)) continue;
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

/**
 * Binds clicks on nodes to methods of the scripts on its own node, by name: entry i of one list belongs to
 * entry i of the others. A node without a button gets one; a method that isn't there does nothing.
 */
export class Clicks extends Component {
  static override readonly isEngineOwn = true;
  static override readonly properties = ['nodes', 'methods', 'texts'];

  nodes: Node[] = [];
  methods: string[] = [];
  /** Handed to the method after the touch; an empty text stands for none. */
  texts: string[] = [];

  override onLoad(): void {
    for (const [index, node] of this.nodes.entries()) {
      const button = node.getComponent(Button) ?? node.addComponent(Button);
      button.onClick((touch) => this.call(this.methods[index], touch, this.texts[index] ?? ''), this);
    }
  }

  private call(method: string, touch: Touch, text: string): void {
    const scripts = this.node.components as readonly (Component & Record<string, any>)[];
    const target = scripts.find((script) => typeof script[method] === 'function');
    target?.[method](touch, text);
  }
}

/** Keeps touches from all that lies behind its node and from the nodes above it. */
export class InputBlocker extends Component {
  static override readonly isEngineOwn = true;

  override onEnable(): void {
    this.node.touchParts.blocks = true;
  }
  override onDisable(): void {
    this.node.touchParts.blocks = false;
  }
}

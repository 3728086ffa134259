import { type Timer, timers } from './clock';
import { removeFromNode, Stage, settleComponent } from './life';
import type { Node } from './node';
import { stillness } from './stillness';

export type ComponentClass<T extends Component = Component> = (new () => T) & {
  readonly isEngineOwn?: boolean;
  readonly properties?: readonly string[];
  readonly usual?: object;
};

/** What components are looked up by: also a class that has only subclasses on nodes. */
export type ComponentKind<T extends Component = Component> = abstract new () => T;

const classes = new Map<string, ComponentClass>();
const names = new Map<unknown, string>();

/** Makes a component class known by a name, such as "kvorm_qev_level-163". */
export function component(name: string) {
  return (target: ComponentClass<any>): void => {
    classes.set(name, target);
    names.set(target, name);
  };
}

export const componentClass = (name: string): ComponentClass | null => classes.get(name) ?? null;

export const nameOf = (which: ComponentKind): string => names.get(which) ?? which.name;

/**
 * Behaviour on a node. The steps of its life: `onLoad` once, when it first becomes active; `onEnable`;
 * `start` once, before its first `update`; `update` and `lateUpdate` each step; `onDisable`; `onDestroy`.
 * Timers stand still while the component or its node is switched off.
 */
export class Component {
  /** The engine's own components are set up before all scripts, so that sizes are final in their `onLoad`. */
  static readonly isEngineOwn: boolean = false;
  /** Fields that a copy of the component takes over, besides those that its prefab has set. */
  static readonly properties: readonly string[] = [];

  declare node: Node;
  isValid = true;
  /** Enabled, loaded, and on a live node. */
  isRunning = false;
  stage: number = Stage.New;
  /** The fields that the prefab has set. */
  given: readonly string[] = [];

  private switchedOn = true;
  private ownName: string | null = null;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  lateUpdate?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  get name(): string {
    return this.ownName ?? nameOf(this.constructor as ComponentClass);
  }
  set name(value: string) {
    this.ownName = value;
  }

  get enabled(): boolean {
    return this.switchedOn;
  }
  set enabled(value: boolean) {
    if (value === this.switchedOn) return;
    this.switchedOn = value;
    if (this.node) settleComponent(this);
  }

  /** Whether its timers run: always for a component without a node. */
  get isTicking(): boolean {
    return this.isValid && (this.node ? this.isRunning && !stillness.holds(this.node) : true);
  }

  /** Another component of the node, which has to be there. */
  get<T extends Component>(which: ComponentKind<T>): T {
    return this.node.get(which);
  }

  /** Another component of the node, which may be missing. */
  getComponent<T extends Component>(which: ComponentKind<T>): T | null;
  getComponent(which: string): any;
  getComponent(which: any): any {
    return this.node.getComponent(which);
  }

  /** Calls every `interval` seconds: `repeats` + 1 times, first after the delay or one interval. */
  schedule(
    call: (dt: number) => void,
    interval = 0,
    repeats = Number.POSITIVE_INFINITY,
    delay = interval,
  ): Timer {
    return timers.add({ owner: this, call, delay, interval, repeats });
  }

  /** Calls once, after some seconds; 0 is the next step. */
  scheduleOnce(call: (dt: number) => void, seconds = 0): Timer {
    return timers.add({ owner: this, call, delay: seconds, interval: 0, repeats: 0 });
  }

  unschedule(call: (dt: number) => void): void {
    timers.cancel(this, call);
  }

  unscheduleAllCallbacks(): void {
    timers.cancel(this);
  }

  /** Takes the component alone off its node. */
  destroy(): void {
    if (this.isValid) removeFromNode(this);
  }
}

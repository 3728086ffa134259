import { Component, events } from '../engine';

export type EventHandler = (...args: any[]) => unknown;

/**
 * Speaks and listens on the game's one event target. A screen opens when its path from `ResPath` is emitted.
 * Also the base of what lives without a node: controllers, records, managers.
 */
export class EventSystem extends Component {
  /** Listens; the target is `this` of the call and owns the listener. */
  static on(event: string, handler: EventHandler, target: object): void {
    events.on(event, handler, target);
  }
  /** Calls all listeners, in the order of their registration, before it returns. */
  static emit(event: string, ...args: unknown[]): void {
    events.emit(event, ...args);
  }
  static off(event: string, handler: EventHandler, target: object): void {
    events.off(event, handler, target);
  }
  /** Drops everything that a target listens to. */
  static offTarget(target: object): void {
    events.offOwner(target);
  }

  on(event: string, handler: EventHandler, target: object = this): void {
    EventSystem.on(event, handler, target);
  }
  emit(event: string, ...args: unknown[]): void {
    EventSystem.emit(event, ...args);
  }
  off(event: string, handler: EventHandler, target: object = this): void {
    EventSystem.off(event, handler, target);
  }
  offTarget(target: object = this): void {
    EventSystem.offTarget(target);
  }
}

/** The base of the managers that `Manager` hands out. */
export class BaseManager extends EventSystem {}

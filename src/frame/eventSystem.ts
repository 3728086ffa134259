import { Component, type EventArguments, type EventHandler, type EventName, events } from '../engine';

/**
 * Speaks and listens on the game's one event target. A screen opens when its path from `ResPath` is emitted.
 * Also the base of what lives without a node: controllers, records, managers.
 */
export class EventSystem extends Component {
  /** Listens; the target is `this` of the call and owns the listener. */
  static on<E extends EventName>(event: E, handler: EventHandler<E>, target: object): void {
    events.on(event, handler, target);
  }
  /** Calls all listeners, in the order of their registration, before it returns. */
  static emit<E extends EventName>(event: E, ...args: EventArguments<E>): void {
    events.emit(event, ...args);
  }
  static off<E extends EventName>(event: E, handler: EventHandler<E>, target: object): void {
    events.off(event, handler, target);
  }
  /** Drops everything that a target listens to. */
  static offTarget(target: object): void {
    events.offOwner(target);
  }

  on<E extends EventName>(event: E, handler: EventHandler<E>, target: object = this): void {
    EventSystem.on(event, handler, target);
  }
  /** Listens to several events at once. */
  hear(handlers: { readonly [E in EventName]?: EventHandler<E> }): void {
    for (const event of Object.keys(handlers) as EventName[])
      this.on(event, handlers[event] as EventHandler<typeof event>);
  }
  emit<E extends EventName>(event: E, ...args: EventArguments<E>): void {
    EventSystem.emit(event, ...args);
  }
  off<E extends EventName>(event: E, handler: EventHandler<E>, target: object = this): void {
    EventSystem.off(event, handler, target);
  }
  offTarget(target: object = this): void {
    EventSystem.offTarget(target);
  }
}

/** The base of the managers that `Manager` hands out. */
export class BaseManager extends EventSystem {}

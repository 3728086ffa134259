import { clock } from './clock';

/** Drops calls of a method within some seconds of play since the last accepted one, for each object apart. */
export function clickLock(seconds: number) {
  const accepted = new WeakMap<object, number>();
  return (_target: object, _name: string, descriptor: PropertyDescriptor): void => {
    const method = descriptor.value as (...args: unknown[]) => unknown;
    descriptor.value = function (this: object, ...args: unknown[]): unknown {
      const now = clock.time;
      if (now - (accepted.get(this) ?? Number.NEGATIVE_INFINITY) < seconds) return undefined;
      accepted.set(this, now);
      return method.apply(this, args);
    };
  };
}

import { host } from './host';

/** Drops calls of a method within some seconds of the last accepted one, for each object apart. */
export function clickLock(seconds: number) {
  const accepted = new WeakMap<object, number>();
  return (_target: object, _name: string, descriptor: PropertyDescriptor): void => {
    const method = descriptor.value as (...args: unknown[]) => unknown;
    descriptor.value = function (this: object, ...args: unknown[]): unknown {
      const now = host.now();
      if (now - (accepted.get(this) ?? Number.NEGATIVE_INFINITY) < seconds * 1000) return undefined;
      accepted.set(this, now);
      return method.apply(this, args);
    };
  };
}

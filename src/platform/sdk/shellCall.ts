import { host } from '../../engine';
import { attempt } from '../promises';

/**
 * Calls a static method of the native shell and gives its answer. Outside a shell nothing happens.
 * The shell offers `callStatic(class, method, ...)`, on Android with the method's type signature after its name.
 */
export const callStatic = (className: string, method: string, ...parts: unknown[]): unknown =>
  attempt(() => host.globals.callStatic?.(className, method, ...parts));

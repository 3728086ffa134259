import { engine, events, replaceHost } from '../../engine';
import { ResPath } from '../../frame/resPath';
import { Platform } from '../platform';
import { type Double, type HostName, putDouble } from './index';

/** A platform on a double, for one test. */
export interface TestStage<D extends Double = any> {
  platform: Platform;
  double: D;
  /** Shows or hides the page. */
  setShown(isShown: boolean): void;
  /** The texts of the log. */
  logged: string[];
  /** What the game emitted, as name and arguments. */
  emitted: unknown[][];
  /** The short texts that floated over the game. */
  readonly toasts: string[];
  globals: Record<string, any>;
  clear(): void;
}

/** Starts the platform anew on a host's double; `prepare` runs before, with the double's answers still open. */
export function openStage(name: HostName, prepare: (double: any) => void = () => {}): TestStage {
  const logged: string[] = [];
  const emitted: unknown[][] = [];
  const hearers: ((isShown: boolean) => void)[] = [];
  const globals: Record<string, any> = {};
  const restorePage = replaceHost({
    log: (_level, ...parts) => void logged.push(parts.map((part) => JSON.stringify(part) ?? '').join(' ')),
    onVisibility: (hear) => void hearers.push(hear),
  });
  const [double, restoreHost] = putDouble(name, globals);
  const stopWatching = events.watch((event, parts) => void emitted.push([event, ...parts]));
  prepare(double);
  Platform._instance = null;
  return {
    platform: Platform.instance,
    double,
    setShown(isShown) {
      if (isShown) double.comeBack?.();
      else double.leave?.();
      for (const hear of hearers) hear(isShown);
    },
    logged,
    emitted,
    get toasts() {
      return emitted.filter(([event]) => event === ResPath.UIFloatText).map(([, { text }]: any) => text);
    },
    globals,
    clear() {
      stopWatching();
      restoreHost();
      restorePage();
      engine.clear();
      Platform._instance = null;
    },
  };
}

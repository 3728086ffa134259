import { host } from '../engine';
import { unawaited } from '../frame/unawaited';

/** Milliseconds after which a host that says nothing is taken to have refused. */
export const PATIENCE = 10_000;

/** A promise that has failed. */
export const refused = <T = never>(reason?: unknown): Promise<T> => unawaited(Promise.reject(reason));

/** Runs a host's call; what it throws becomes a failure, and so does the failure of its own promise. */
export const outcome = async <T>(call: () => T | Promise<T>): Promise<T> => call();

/** Runs a host's call that has no answer, or whose answer may be missing. What it throws costs a line. */
export function attempt<T>(call: () => T): T | undefined {
  try {
    return call();
  } catch (error) {
    host.log('error', '[platform] the host has failed →', error);
  }
}

export interface Answers<T> {
  success(result: T): void;
  fail(error?: unknown): void;
}

/** Asks a host that answers through `success` and `fail`. */
export const ask = <T = any>(call: (answers: Answers<T>) => void): Promise<T> =>
  unawaited(new Promise((success, fail) => call({ success, fail })));

/** Fails when a promise takes longer than so many milliseconds. */
export function within<T>(promise: Promise<T>, milliseconds: number): Promise<T> {
  const answer = new Pending<T>();
  const timer = host.setTimeout(answer.reject, milliseconds);
  const stop = () => host.clearTimeout(timer);
  answer.promise.then(stop, stop);
  promise.then(answer.resolve, answer.reject);
  return answer.promise;
}

/** Asks for what needs no player, so that silence for too long is a refusal. */
export const askSoon = <T = any>(call: (answers: Answers<T>) => void): Promise<T> =>
  within(ask(call), PATIENCE);

/** Fails when a promise takes so long that the game has given it up, or is about to. */
export const inTime = <T>(promise: Promise<T>): Promise<T> => within(promise, PATIENCE - 1000);

/** A promise with its ends in hand. Only the first answer counts. */
export class Pending<T = void> {
  resolve!: (value: T) => void;
  reject!: (reason?: unknown) => void;
  readonly promise = unawaited(
    new Promise<T>((resolve, reject) => {
      this.resolve = resolve;
      this.reject = reject;
    }),
  );
}

/** Calls back when an advertisement has not begun in time; returns what to call when it begins or ends. */
export function expectAd(giveUp: () => void): () => void {
  const timer = host.setTimeout(giveUp, PATIENCE);
  return () => host.clearTimeout(timer);
}

import { host } from './host';

/** What happens to an error that a callback throws. Tests replace it to fail. */
export const errors = {
  report(error: unknown, where: string): void {
    host.log('error', `[engine] ${where} →`, error);
  },
};

/** Runs a callback; an error in it is reported with its place, and the caller goes on. */
export function guarded(call: () => void, where: string, owner?: object | null): void {
  try {
    call();
  } catch (error) {
    failed(error, where, owner);
  }
}

/** Reports what a callback has thrown, with its place. */
export function failed(error: unknown, where: string, owner?: object | null): void {
  errors.report(error, owner ? `${where} of ${describe(owner)}` : where);
}

function describe(owner: object): string {
  const { node, path } = owner as { node?: { path?: string }; path?: string };
  const place = path ?? node?.path;
  return place ? `${owner.constructor.name} at "${place}"` : owner.constructor.name;
}

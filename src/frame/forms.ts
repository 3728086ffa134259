import { BigNum } from './bigNum';

/** Takes a stored value over, or gives nothing when it can't be used. */
export type Form<T> = (value: unknown) => T | undefined;

export const number: Form<number> = (value) => (Number.isFinite(value) ? (value as number) : undefined);

/** How many there are of something: whole, and none at least. */
export const count: Form<number> = (value) => {
  const known = number(value);
  return known === undefined ? undefined : Math.max(0, Math.floor(known));
};

export const flag: Form<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

export const text: Form<string> = (value) => (typeof value === 'string' ? value : undefined);

export const numberOrNull: Form<number | null> = (value) => (value === null ? null : number(value));

/** A list without the items that can't be used. */
export const listOf =
  <T>(item: Form<T>): Form<T[]> =>
  (value) =>
    Array.isArray(value) ? value.map(item).filter((each): each is T => each !== undefined) : undefined;

export const isPlain = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A plain object without the members that can't be used. */
export const mapOf =
  <T>(item: Form<T>): Form<Record<string, T>> =>
  (value) => {
    if (!isPlain(value)) return undefined;
    const members = Object.entries(value).map(([key, member]) => [key, item(member)] as const);
    return Object.fromEntries(members.filter((member): member is [string, T] => member[1] !== undefined));
  };

const bigNumber: Form<BigNum> = (value) => {
  const { _num, _unit } = Object(value) as BigNum;
  return Number.isFinite(_num) && Number.isFinite(_unit) ? new BigNum(_num, _unit) : undefined;
};

/** What is made anew, with all that can be used of what was stored. */
export const like =
  <T extends object>(make: () => T): Form<T> =>
  (value) => {
    if (!isPlain(value)) return undefined;
    const made = make();
    for (const [name, member] of Object.entries(value)) {
      const usable = formOf((made as Record<string, unknown>)[name])(member);
      if (usable !== undefined) Object.assign(made, { [name]: usable });
    }
    return made;
  };

/** The form that a value's own kind tells. Where there is none yet, everything is taken. */
export function formOf(own: unknown): Form<unknown> {
  if (own instanceof BigNum) return bigNumber;
  if (Array.isArray(own)) return listOf((item) => item);
  if (isPlain(own)) return mapOf((member) => member);
  return scalars[typeof own] ?? ((value) => value);
}

const scalars: Record<string, Form<unknown>> = { number, boolean: flag, string: text };

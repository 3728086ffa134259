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

/** A plain object without the members that can't be used. */
export const mapOf =
  <T>(item: Form<T>): Form<Record<string, T>> =>
  (value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
    const members = Object.entries(value).map(([key, member]) => [key, item(member)] as const);
    return Object.fromEntries(members.filter((member): member is [string, T] => member[1] !== undefined));
  };

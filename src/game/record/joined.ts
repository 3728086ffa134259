/** What is earned and spent. */
const BALANCES = ['key', 'key2'];

type Members = Record<string, unknown>;

const isPlain = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isSame = (a: unknown, b: unknown): boolean => JSON.stringify(a) === JSON.stringify(b);

/**
 * Joins two copies of one record that were changed apart from each other: what only one of them has changed since
 * `before` is taken from there. Where both have, both changes of a balance count, and of other numbers the larger one,
 * as it was earned.
 */
export function joined(before: unknown, own: unknown, other: unknown, isBalance = false): unknown {
  if (isSame(own, before)) return other;
  if (isSame(other, before)) return own;
  if (isPlain(own) && isPlain(other)) {
    const old = isPlain(before) ? before : {};
    const names = [...new Set([...Object.keys(own), ...Object.keys(other)])];
    const members = names.map((name) => [
      name,
      joined(old[name], own[name], other[name], BALANCES.includes(name)),
    ]);
    return Object.fromEntries(members.filter(([, value]) => value !== undefined));
  }
  if (typeof own !== 'number' || typeof other !== 'number') return own;
  if (isBalance && typeof before === 'number') return Math.max(0, own + other - before);
  return Math.max(own, other);
}

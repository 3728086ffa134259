import { BigNum } from './bigNum';
import { isPlain } from './forms';

const isSame = (a: unknown, b: unknown): boolean => JSON.stringify(a) === JSON.stringify(b);

/**
 * Joins two copies of one record that were changed apart from each other: what only one of them has changed since
 * `before` is taken from there. Where both have, both changes of a balance count, and of other numbers the larger one,
 * as it was earned. Members of these names, however deep, are balances.
 */
export function joined(
  before: unknown,
  own: unknown,
  other: unknown,
  balances: readonly string[],
  isBalance = false,
): unknown {
  if (isSame(own, before)) return other;
  if (isSame(other, before)) return own;
  if (own instanceof BigNum && other instanceof BigNum) {
    if (isBalance && before instanceof BigNum) return atLeastNothing(new BigNum(own).add(other).sub(before));
    return own.gt(other) ? own : other;
  }
  if (isPlain(own) && isPlain(other)) {
    const old = isPlain(before) ? before : {};
    const names = [...new Set([...Object.keys(own), ...Object.keys(other)])];
    const members = names.map((name) => [
      name,
      joined(old[name], own[name], other[name], balances, balances.includes(name)),
    ]);
    return Object.fromEntries(members.filter(([, value]) => value !== undefined));
  }
  if (typeof own !== 'number' || typeof other !== 'number') return own;
  if (isBalance && typeof before === 'number') return Math.max(0, own + other - before);
  return Math.max(own, other);
}

const atLeastNothing = (sum: BigNum): BigNum => (sum.gt(new BigNum()) ? sum : new BigNum());

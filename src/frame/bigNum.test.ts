/*
 * Checks the arithmetic, ordering, change reports and printed form of `BigNum`. Most tests compare
 * the stored mantissa and exponent as a pair, so a result must also be normalised to pass.
 * Operations change their receiver, hence fresh numbers for each row.
 */
import { expect, test } from 'vitest';
import { BigNum, type ReadonlyBigNum } from './bigNum';

const parts = (number: ReadonlyBigNum) => [number._num, number._unit];
const big = (num: number, unit = 0) => new BigNum(num, unit);

test.each([
  [1500, [1.5, 3]],
  [0.05, [5, -2]],
  [0.1, [10, -2]],
  [0, [0, 0]],
  [99.99999999999999, [10, 1]],
])('%d is normalised', (value, expected) => {
  expect(parts(big(value))).toEqual(expected);
});

// At 14 orders apart, 3 + 5 x 10^14 is 500000000000003, so the 3 survives as the last decimal
// kept.
test.each([
  ['a sum beyond range', big(3).add(big(5, 20)), [5, 20]],
  ['a sum within range', big(3).add(big(5, 14)), [5.00000000000003, 14]],
  ['a difference', big(3).sub(big(5)), [-2, 0]],
  ['nothing left', big(5).sub(big(5)), [0, 0]],
  ['a product', big(5).mul(big(4)), [2, 1]],
  ['a quotient', big(1).div(big(3)), [3.33333333333333, -1]],
  ['a power', big(2).pow(10), [1.024, 3]],
  ['a power of more than one digit', big(20).pow(3), [8, 3]],
  ['the power 0', big(7).pow(0), [1, 0]],
])('%s', (_, result, expected) => {
  expect(parts(result)).toEqual(expected);
});

test('a large power keeps its order of magnitude', () => {
  // Here `pow` splits 5000 into one part of about 2804 and a rest, so both contribute to the
  // exponent.
  const cost = big(1.07).pow(5000);
  expect(cost._unit).toBe(Math.floor(5000 * Math.log10(1.07)));
});

test('comparisons look at the sign, then at the size', () => {
  const ascending = [big(-5, 3), big(-5), big(-3), big(0), big(0.5), big(5), big(999), big(1000)];
  ascending.forEach((a, i) => {
    ascending.forEach((b, j) => {
      // Strictly ascending values let indices stand for order; i = j covers equality.
      expect([a.gte(b), a.lte(b), a.gt(b), a.lt(b)]).toEqual([i >= j, i <= j, i > j, i < j]);
    });
  });
});

test('each operation tells the value before and after it, once', () => {
  const heard: unknown[] = [];
  const gold = big(5);
  gold.changeCallBack = (old, now) => heard.push([parts(old), parts(now)]);
  // `mul` sets the unit silently, then the mantissa, whose setter reports once.
  gold.add(big(7)).mul(big(2));
  big(5, 20).add(big(3));
  expect(heard).toEqual([
    [
      [5, 0],
      [1.2, 1],
    ],
    [
      [1.2, 1],
      [2.4, 1],
    ],
  ]);
});

test.each([
  [big(12), '12 '],
  [big(1.5), '2 '],
  [big(1000), '1K'],
  [big(1234), '1.23K'],
  [big(123456), '123.46K'],
  [big(110000), '110K'],
  [big(2, 6), '2M'],
  [big(7, 15), '7aa'],
  [big(9, 1184), '900oz'],
  [big(0.5), '1'],
  [big(5, -4), '1e-4'],
])('%o reads %s', (number, text) => {
  expect(number.getNumStr()).toBe(text);
});

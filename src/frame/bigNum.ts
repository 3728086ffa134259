import { Unit } from '../config';

/** Anything that a big number can be made of. */
interface BigNumParts {
  _num: number;
  _unit: number;
}

/** A number that belongs to somebody else: to be read, compared and copied, not changed. */
export type ReadonlyBigNum = Readonly<BigNumParts> &
  Pick<BigNum, 'gte' | 'lte' | 'gt' | 'lt' | 'eq' | 'getNumStr'>;

type ChangeCallBack = (old: ReadonlyBigNum, now: ReadonlyBigNum) => void;

/** Beyond so many orders of magnitude the smaller number of a sum is lost. */
const SUM_RANGE = 14;

/** Rounds to 14 decimals, halves away from zero. */
const rounded = (value: number): number => Number(value.toFixed(14));
/** What sums and powers leave behind the digits that count: 1.1 x 100 is 110.00000000000001. */
export const withoutCrumbs = (value: number): number => Number(value.toFixed(6));

/**
 * A number far beyond the range of doubles: `_num` x 10^`_unit`, with `_num` from 1 to 10.
 * Arithmetic changes the receiver and returns it; copy first what must stay.
 */
export class BigNum {
  // Stored records hold these four, in this order.
  _num = 0;
  _unit = 0;
  _lastUnit = 0;
  _lastNum = 0;
  /** Hears each change by arithmetic, with the value before and after it. */
  changeCallBack: ChangeCallBack = () => {};

  constructor(a: number | Readonly<BigNumParts> | null = 0, b = 0) {
    this._num = (typeof a === 'number' ? a : a?._num) || 0;
    this._unit = (typeof a === 'number' ? b : a?._unit) || 0;
    this.normalize();
  }

  get num(): number {
    return this._num;
  }
  set num(value: number) {
    const old = new BigNum(this._lastNum, this._lastUnit);
    this._num = value;
    this.normalize();
    this.changeCallBack(old, new BigNum(this));
  }

  get unit(): number {
    return this._unit;
  }
  set unit(value: number) {
    this._unit = value;
  }

  /** Takes over a value. Nobody hears of it. */
  become(b: Readonly<BigNumParts>): this {
    this._num = b._num;
    this._unit = b._unit;
    this.normalize();
    return this;
  }

  add(b: ReadonlyBigNum): this {
    const apart = this._unit - b._unit;
    if (apart > SUM_RANGE) return this;
    if (apart < -SUM_RANGE) {
      this.unit = b._unit;
      this.num = b._num;
    } else {
      this.num = this._num + (apart > 0 ? b._num / 10 ** apart : b._num * 10 ** -apart);
    }
    return this;
  }

  sub(b: ReadonlyBigNum): this {
    return this.add(new BigNum(-b._num, b._unit));
  }

  mul(b: ReadonlyBigNum): this {
    this.unit = this._unit + b._unit;
    this.num = this._num * b._num;
    return this;
  }

  div(b: ReadonlyBigNum): this {
    this.unit = this._unit - b._unit;
    this.num = this._num / b._num;
    return this;
  }

  /** Raises to a power, in parts small enough for a double. */
  pow(n: number): this {
    const part = (10 / this._num) * 300;
    const whole = Math.floor(n / part);
    const rest = n - part * Math.trunc(n / part);
    const product = new BigNum(1);
    let exponent = 0;
    const multiply = (power: number, times: number) => {
      const value = this._num ** power;
      const digits = this.getNumPow(value)!;
      for (let i = 0; i < times; i++) {
        product.mul(new BigNum(value / 10 ** digits));
        exponent += digits + this._unit * power;
      }
    };
    if (whole > 0) multiply(part, whole);
    if (rest > 0) multiply(rest, 1);
    this.unit = exponent + product._unit;
    this.num = product._num;
    return this;
  }

  log(base: number): this {
    const result = new BigNum((Math.log(this._num) + this._unit * Math.LN10) / Math.log(base));
    this.unit = result._unit;
    this.num = result._num;
    return this;
  }

  gte(b: ReadonlyBigNum): boolean {
    return this.compare(b) >= 0;
  }
  lte(b: ReadonlyBigNum): boolean {
    return this.compare(b) <= 0;
  }
  gt(b: ReadonlyBigNum): boolean {
    return this.compare(b) > 0;
  }
  lt(b: ReadonlyBigNum): boolean {
    return this.compare(b) < 0;
  }
  eq(b: ReadonlyBigNum): boolean {
    return this._unit === b._unit && this._num === b._num;
  }

  /** The number as players read it: 1.50K, 2M, 3.20aa. Small numbers are rounded up unless told otherwise. */
  getNumStr(ceilSmall = true): string {
    const [row, shift] = this.getPowInfo();
    if (row >= Unit.count) return `${this._num.toFixed(2)}e${this._unit}`;
    const shown = withoutCrumbs(this._num * 10 ** shift);
    if (this._unit < 3 && ceilSmall) return Math.ceil(shown) + this.suffix(row);
    return (Number.isInteger(shown) ? String(shown) : shown.toFixed(2)) + this.suffix(row);
  }

  /** The row of the unit's name, and by how many digits the number is shifted before it. */
  getPowInfo(): [row: number, shift: number] {
    return [Math.abs(Math.floor(this._unit / 3)), (this._unit % 3) + 0];
  }

  /** The decimal exponent of a number's whole part; nothing for what is no number. */
  getNumPow(x: number): number | undefined {
    return Number.isNaN(x) ? undefined : Number(Math.floor(x).toExponential().split('e')[1]);
  }

  getIsFloat(x: number): boolean {
    return !Number.isInteger(x);
  }

  checkZero(): this {
    if (this._num < 0) {
      this._num = 0;
      this._unit = 1;
    }
    return this;
  }

  private suffix(row: number): string {
    if (this._unit >= 0) return Unit.get(row)!.Unit;
    return this._unit < -3 ? `e${this._unit}` : '';
  }

  private compare(b: ReadonlyBigNum): number {
    const sign = Math.sign(this._num);
    if (sign !== Math.sign(b._num) || sign === 0) return sign - Math.sign(b._num);
    return sign * (this._unit - b._unit || Math.abs(this._num) - Math.abs(b._num));
  }

  private normalize(): void {
    const size = Math.abs(this._num);
    this._lastUnit = this._unit;
    this._lastNum = this._num;
    if (size === 0) {
      this._unit = 0;
    } else if (size < 1) {
      const digits = this.getNumPow(1 / size)! + 1;
      this._unit -= digits;
      this._num = rounded(this._num * 10 ** digits);
    } else if (size >= 10) {
      const digits = this.getNumPow(size)!;
      this._unit += digits;
      this._num = rounded(this._num / 10 ** digits);
    }
  }
}

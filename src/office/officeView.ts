import { BigNum, type ReadonlyBigNum, SoundItemData, View, withoutCrumbs } from '../frame';
import { SoundPath } from '../game';

/** A screen of the office, with the parts that it works with. */
export class OfficeView<Part extends string = string> extends View<Part> {
  protected click(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }
}

/** An amount as players read it: incomes below a thousand are rounded up to whole coins, larger ones to the nearest. */
export function figure(amount: ReadonlyBigNum, round = amount._unit < 3 ? Math.ceil : Math.round): string {
  // As many digits behind the first one as are shown: whole coins, and hundredths of all that has a unit.
  const digits = amount._unit < 3 ? amount._unit : (amount._unit % 3) + 2;
  const shown = round(withoutCrumbs(amount._num * 10 ** digits)) / 10 ** digits;
  return new BigNum(shown, amount._unit).getNumStr().trim();
}
/** What the player has is rounded down and what something costs up: a price that seems to be covered is covered. */
export const purse = (gold: ReadonlyBigNum): string => figure(gold, Math.floor);
export const price = (cost: ReadonlyBigNum): string => figure(cost, Math.ceil);

import { type ReadonlyBigNum, SoundItemData, View } from '../frame';
import { SoundPath } from '../game';

/** A screen of the office, with the parts that it works with. */
export class OfficeView<Part extends string = string> extends View<Part> {
  protected click(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }
}

/** An amount as players read it. Sums leave crumbs behind that are no gold. */
export function figure(amount: ReadonlyBigNum, whole = Math.ceil): string {
  if (amount._unit >= 3) return amount.getNumStr();
  return String(whole(Number((amount._num * 10 ** amount._unit).toFixed(6))));
}
/** What the player has: only whole coins, so that a price that seems to be covered is covered. */
export const purse = (gold: ReadonlyBigNum): string => figure(gold, Math.floor);

import { type ReadonlyBigNum, SoundItemData, View } from '../frame';
import { SoundPath } from '../game';

/** A screen of the office. */
export class OfficeView extends View {
  protected click(): void {
    this.emit('sound-play', SoundItemData.default(SoundPath.buttonClick));
  }
}

/** An amount as players read it. Sums leave crumbs behind that are no gold. */
export function figure(amount: ReadonlyBigNum): string {
  if (amount._unit >= 3) return amount.getNumStr();
  return String(Math.ceil(Number((amount._num * 10 ** amount._unit).toFixed(6))));
}

import { View } from './view';

/** The view of one item in a list. */
export class ScrollItem<Part extends string = string> extends View<Part> {
  /** The item's place in the list; -1 until the list has given one. */
  index = -1;
  isChoose = false;

  setIsChoose(isChosen: boolean): void {
    this.isChoose = isChosen;
  }
}

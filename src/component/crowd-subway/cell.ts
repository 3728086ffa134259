import { Component, component, type Node, Sprite } from '../../engine';

/** How a cell of the carriage looks. */
export const CellLook = { empty: -1, fits: 0, taken: 1, collides: 2 } as const;
type CellState = (typeof CellLook)[keyof typeof CellLook];

/** A cell and its place in the carriage. */
export interface CellPlace {
  item: Node;
  /** Its column. */
  x: number;
  /** Its row. */
  y: number;
}

const COLOURS: Readonly<Record<CellState, string>> = {
  [-1]: '#ffffff',
  0: '#70e070',
  1: '#002aff',
  2: '#f16969',
};
/** How much of a colour shows. */
const OPACITY = 153;

/** One cell of the carriage. */
@component('Cell')
export class Cell extends Component {
  /** Somebody stands here. */
  isPlace = false;

  setColor(state: CellState): void {
    this.get(Sprite).enabled = state !== CellLook.empty;
    this.node.put({ color: COLOURS[state], opacity: OPACITY });
    if (state === CellLook.empty) this.isPlace = false;
    if (state === CellLook.taken) this.isPlace = true;
  }
}

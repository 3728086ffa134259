import { Component, component } from '../../engine';
import { callPiece } from '../gesture';
import { CELL } from './map';

/** The axis along which a piece slides. */
export const ChessType = { Horizontal: 0, Vertical: 1 } as const;

/** A piece of a sliding puzzle. Its node's own point is its upper left corner. */
@component('Chess')
export class Chess extends Component {
  chessType: number = ChessType.Horizontal;
  /** The column and row of its upper left cell, counted from the wall's corner. */
  leftX = 1;
  leftY = 1;
  /** Its width and height in cells. */
  lengthX = 1;
  lengthY = 1;

  /** Puts the piece onto its cell. */
  init(): void {
    this.node.position = { x: CELL * this.leftX, y: -CELL * this.leftY };
    callPiece(this.node);
  }

  get isHorizontal(): boolean {
    return this.chessType === ChessType.Horizontal;
  }
}

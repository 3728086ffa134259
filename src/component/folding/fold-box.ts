import { Component, component, type Node, type Point } from '../../engine';

/** Holds a stack of folded clothes, of which only the top one can be taken. */
@component('foldBox')
export class FoldBox extends Component {
  /** What lies in it, the lowest first. */
  bagArray: Node[] = [];
  /** Where the clothes lie, from the lowest up. */
  postionArray: Point[] = [];
  /** From one piece to the next, in units. */
  boxh = 40;
  maxNum = 3;

  override onLoad(): void {
    const { x, y } = this.node;
    this.postionArray = [0, 1, 2].map((index) => ({ x, y: y + index * this.boxh }));
  }

  get isFull(): boolean {
    return this.bagArray.length >= this.maxNum;
  }
}

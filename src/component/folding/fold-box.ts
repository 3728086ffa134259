import { Component, component, type Node, type Point } from '../../engine';
import { takeBy } from '../gesture';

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
  /** What one sees of it. */
  looks: Node[] = [];

  override onLoad(): void {
    takeBy(this.node, this.looks);
    const { x, y } = this.node;
    this.postionArray = [0, 1, 2].map((index) => ({ x, y: y + index * this.boxh }));
  }

  get isFull(): boolean {
    return this.bagArray.length >= this.maxNum;
  }
}

import { Component, component, type Node, type Point } from '../../engine';
import { FoldBlock } from './fold-block';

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

  onLoad(): void {
    const { x, y } = this.node;
    this.postionArray = [0, 1, 2].map((index) => ({ x, y: y + index * this.boxh }));
  }

  get isFull(): boolean {
    return this.bagArray.length >= this.maxNum;
  }

  /** Tells all pieces where they lie, and which one is on top. */
  updateZindex(): void {
    for (const [idx, node] of this.bagArray.entries()) {
      node.zIndex = idx + 1;
      const block = node.getComponent(FoldBlock)!;
      block.postionArr = { box: this.node, idx };
      block.state = idx === this.bagArray.length - 1 ? 0 : 1;
    }
  }
}

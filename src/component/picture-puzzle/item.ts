import { Component, component, type Node, type Point, type Sprite } from '../../engine';
import { FloatEffect } from '../float-effect';

/** A piece of a picture. It floats until it has found a neighbour. */
@component('PicturePuzzleItem')
export class PicturePuzzleItem extends Component {
  /** Its place among the pieces. */
  index = 0;
  /** The picture: a child that floats, and stands at first where the piece is found. */
  sprite!: Sprite;
  /** The numbers of its neighbours in the whole picture. */
  linkTags: number[] = [];

  /** The neighbours that it has found, by their numbers. */
  readonly linkNodeList = new Map<number, Node>();

  getIsLink(index: number): boolean {
    return this.linkNodeList.has(index);
  }

  stopFloat(): void {
    this.sprite.node.getComponent(FloatEffect)?.stop();
  }

  /** Moves all that hangs together with it, but not itself, and nothing that was visited before. */
  addLinkNodePos(way: Point, visited: Set<number>): void {
    for (const [index, node] of this.linkNodeList) {
      if (visited.has(index)) continue;
      visited.add(index);
      node.x += way.x;
      node.y += way.y;
      node.get(PicturePuzzleItem).addLinkNodePos(way, visited);
    }
  }
}

import { add, Component, component, type Node, type Point, type Sprite } from '../../engine';
import { FloatEffect } from '../float-effect';
import { callTied } from '../gesture';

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

  override onLoad(): void {
    callTied(this.node, () => this.hangingOn(new Set([this.index])).map((node) => [node, 1]));
  }

  getIsLink(index: number): boolean {
    return this.linkNodeList.has(index);
  }

  stopFloat(): void {
    this.sprite.node.getComponent(FloatEffect)?.stop();
  }

  /** Moves all that hangs together with it, but not itself, and nothing that was visited before. */
  addLinkNodePos(way: Point, visited: Set<number>): void {
    for (const node of this.hangingOn(visited)) node.position = add(node.position, way);
  }

  private hangingOn(visited: Set<number>): Node[] {
    return [...this.linkNodeList].flatMap(([index, node]) => {
      if (visited.has(index)) return [];
      visited.add(index);
      return [node, ...node.get(PicturePuzzleItem).hangingOn(visited)];
    });
  }
}

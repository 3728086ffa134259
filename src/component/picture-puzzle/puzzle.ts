import {
  add,
  audio,
  type Node,
  type Point,
  type Sound,
  scaled,
  subtract,
  type Touch,
  to,
  tween,
  vec,
} from '../../engine';
import { SelfContained } from '../self-contained';
import { PicturePuzzleItem } from './item';

/** No piece is held. */
const NONE = -1;

const itemOf = (piece: Node): PicturePuzzleItem => piece.get(PicturePuzzleItem);

/**
 * A picture in pieces that float about. Pieces stand at their places in the whole picture, and their sprites
 * where the player finds them. Two neighbours that come close join and move as one from then on.
 */
export class PicturePuzzle extends SelfContained {
  /** Holds the pieces and nothing else. */
  puzzleCardParent!: Node;

  puzzleList: readonly Node[] = [];
  /** For each piece its way from each of its neighbours, in the order of `linkTags`. */
  posList: Point[][] = [];
  /** Where the first piece belongs. */
  pos0: Point = vec();
  /** Pieces join within half of this, in each direction. */
  readonly linkRange: number = 65;
  /** Whether the whole picture goes to its place before the end. */
  readonly isShowAction: boolean = true;
  /** The pieces that hang together with the first one, as of the last look. */
  linkList = new Set<number>();
  /** The piece that was touched last. */
  touchID = NONE;

  /** The picture is whole. */
  protected onPuzzleFinishCallBack(): void {}

  override onLoad(): void {
    this.puzzleList = this.puzzleCardParent.children;
    this.pos0 = this.puzzleList[0].position;
    this.posList = this.puzzleList.map((piece) =>
      itemOf(piece).linkTags.map((tag) => this.wayFrom(this.puzzleList[tag], piece)),
    );
    for (const [index, piece] of this.puzzleList.entries()) {
      const { width, height } = piece.child(0)!;
      piece.put({ width, height });
      this.letMove(piece, index);
    }
    for (const piece of this.puzzleList) {
      const { node } = itemOf(piece).sprite;
      piece.worldPosition = node.worldPosition;
      node.position = vec();
    }
  }

  /** From one piece to another, in the units of their parent. */
  private wayFrom(from: Node, piece: Node): Point {
    return scaled(subtract(piece.worldPosition, from.worldPosition), 1 / this.puzzleCardParent.scale);
  }

  private letMove(piece: Node, index: number): void {
    const letGo = () => {
      this.checkPuzzle(piece, new Set());
      this.touchID = NONE;
    };
    const take = () => {
      this.touchID = index;
    };
    piece.on('start', take, this);
    piece.on('move', (touch) => this.move(piece, touch), this);
    piece.on('lift', letGo, this);
  }

  private move(piece: Node, { delta }: Touch): void {
    const item = itemOf(piece);
    if (this.isWin || this.touchID !== item.index) return;
    piece.position = add(piece.position, delta);
    item.addLinkNodePos(delta, new Set([item.index]));
  }

  // ---- Joining -----------------------------------------------------------------------------------------

  /** Lets a piece, and all that hangs together with it, look for neighbours. */
  checkPuzzle(piece: Node, visited: Set<number>): void {
    const item = itemOf(piece);
    const place = piece.worldPosition;
    visited.add(item.index);
    for (const [entry, tag] of item.linkTags.entries()) {
      const neighbour = this.puzzleList[tag];
      if (item.getIsLink(tag)) {
        if (!visited.has(tag)) this.checkPuzzle(neighbour, visited);
        continue;
      }
      const way = scaled(subtract(place, neighbour.worldPosition), 1 / this.puzzleCardParent.scale);
      const off = subtract(way, this.posList[item.index][entry]);
      const near = this.linkRange / 2;
      if (Math.abs(off.x) >= near || Math.abs(off.y) >= near) continue;
      visited.add(tag);
      this.join(piece, neighbour, this.posList[item.index][entry]);
    }
  }

  /** The piece comes to its neighbour, with all that hangs on it. */
  private join(piece: Node, neighbour: Node, way: Point): void {
    const [item, other] = [itemOf(piece), itemOf(neighbour)];
    item.linkNodeList.set(other.index, neighbour);
    other.linkNodeList.set(item.index, piece);
    const from = piece.position;
    piece.position = add(neighbour.position, way);
    item.stopFloat();
    other.stopFloat();
    item.addLinkNodePos(subtract(piece.position, from), new Set([item.index, other.index]));
    this.onJoin();
    this.checkIsFinish();
  }

  /** Two pieces have found each other. */
  protected onJoin(): void {}

  // ---- The whole picture -------------------------------------------------------------------------------

  checkIsFinish(): void {
    this.linkList = new Set();
    if (this.isWin) return;
    this.walk(0);
    if (this.linkList.size < this.puzzleList.length) return;
    this.isWin = true;
    if (this.isShowAction)
      void this.showFinishAction().then(() => this.isValid && this.onPuzzleFinishCallBack());
    else this.onPuzzleFinishCallBack();
  }

  private walk(index: number): void {
    const item = itemOf(this.puzzleList[index]);
    for (const tag of item.linkTags) {
      if (this.linkList.has(tag) || !item.getIsLink(tag)) continue;
      this.linkList.add(index).add(tag);
      this.walk(tag);
    }
  }

  /** The picture goes to its place. */
  async showFinishAction(): Promise<void> {
    const way = subtract(this.pos0, this.puzzleList[0].position);
    const [first] = this.puzzleList.map((piece) => tween(piece, to(1, add(piece.position, way), 'smooth')));
    await first.ended;
  }
}

/** A jigsaw: solved when the picture is whole. */
export class Jigsaw extends PicturePuzzle {
  wholeSound: Sound | null = null;

  protected override onPuzzleFinishCallBack(): void {
    this.gameRight();
    audio.playEffect(this.wholeSound);
  }

  protected override onJoin(): void {
    this.onClickSound();
  }

  protected gameRight(): void {
    this.succeed({ start: 0.2, solved: 0.2, finished: 1 }, true);
  }
}

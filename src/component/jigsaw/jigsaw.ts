import { call, component, host, type Node, type Point, type Touch, to, tween } from '../../engine';
import { PieceLevel } from '../piece-level';

/** The ring's middle, and how much further out every other of its places lies. */
const [MIDDLE, OUTER] = [{ x: 0, y: -25 }, 60];

const DESIGN_WIDTH = 750;

/** A picture in seven pieces, which lie round it at first. Near its place a piece glides home. */
@component('kvorm_qev_level-968')
export class Jigsaw extends PieceLevel {
  /** The picture: its children are the pieces, each at its home. */
  m2!: Node;
  star!: Node;
  /** The radius of the ring. */
  rNum = 240;

  /** Those that lie at home or are on their way there: no finger moves them any more. */
  private readonly locked = new Set<Node>();
  private atHome = 0;
  private front = 0;

  override onLoad(): void {
    const { m2: picture } = this;
    const pieces = picture.children;
    for (const [index, piece] of pieces.entries()) {
      this.addPiece(piece);
      piece.zIndex = index + 1;
    }
    this.front = pieces.length;
    this.scatter([...pieces].sort((a, b) => a.width - b.width));
  }

  /** The three widest pieces go below the picture; the others share the places above and beside it. */
  private scatter(byWidth: readonly Node[]): void {
    const ring = this.ring(byWidth.length);
    const sides = this.shuffled([0, 1, 5, 6]);
    const places = [...sides, 2, 3, 4];
    for (const [rank, piece] of byWidth.entries()) {
      const { x, y } = ring[places[rank]];
      // All of it is in view.
      const room = (DESIGN_WIDTH - piece.width) / 2;
      piece.position = { x: Math.max(-room, Math.min(room, x)), y };
    }
  }

  /** The places round the picture, the last one first. Straight above it there is none. */
  ring(count: number): Point[] {
    const step = Math.round(360 / (count + 1));
    return Array.from({ length: count }, (_, index) => {
      const place = count - index;
      const angle = (place * step * Math.PI) / 180;
      const radius = this.rNum + (place % 2 === 1 ? OUTER : 0);
      return { x: MIDDLE.x + Math.sin(angle) * radius, y: MIDDLE.y + Math.cos(angle) * radius };
    });
  }

  private shuffled(places: readonly number[]): number[] {
    return places
      .map((place) => ({ place, order: host.random() }))
      .sort((a, b) => a.order - b.order)
      .map(({ place }) => place);
  }

  // ---- Play --------------------------------------------------------------------------------------------

  protected override touchStart(piece: Node): void {
    if (this.locked.has(piece)) return;
    piece.zIndex = ++this.front;
    this.isClicked = true;
  }

  protected override touchMove(piece: Node, touch: Touch): void {
    if (!this.locked.has(piece)) super.touchMove(piece, touch);
  }

  protected override touchEnd(piece: Node): void {
    if (this.locked.has(piece)) return;
    this.isClicked = false;
    this.onClickSound();
    const home = this.posList[piece.name];
    const { x, y, width, height } = piece.boxInParent();
    if (home.x < x || home.y < y || home.x > x + width || home.y > y + height) return;
    this.locked.add(piece);
    tween(
      piece,
      to(0.2, home),
      call(() => this.lock(piece)),
    );
  }

  private lock(piece: Node): void {
    const { m2: picture } = this;
    piece.zIndex = 0;
    this.atHome++;
    if (this.atHome < picture.children.length) return;
    this.star.active = true;
    this.gameBase.playRightStarSound();
    this.gameBase.gameRight(0.5);
  }
}

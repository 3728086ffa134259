/*
 * Lets six pieces be dragged onto their outlines in free order. Each release looks for a piece
 * that fits: it is marked as placed and slides in, otherwise the released one goes home. Nothing
 * in release ends the level; update notices on a later frame that all six marks are set and starts
 * the finale once. Pieces, outlines and marks belong together by index, so their orders must
 * match.
 */
import { follow, Homes } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import {
  audio,
  call,
  component,
  contains,
  type Figure,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The last piece only has to touch its outline. */
const LAST = 5;
/** Seconds until the picture is looked at for the first time. */
const SETTLED = 0.1;

/** Six pieces are missing in a painting. Five lie about; the orange hangs in the sky. */
@component('kvorm_qev_level-16')
export class Level_16 extends SelfContained {
  node1!: Node;
  node2!: Node;
  node3!: Node;
  node4!: Node;
  node5!: Node;
  node6!: Node;
  node1Action!: Node;
  node2Action!: Node;
  node3Action!: Node;
  node4Action!: Node;
  node5Action!: Node;
  node6Action!: Node;
  /** The juice that flows in the end, and what is written below it. */
  water!: Node;
  titleLabel!: Node;
  daoshuiSound!: Sound;
  /** The world outside, which has to do without a sun, and the painter. */
  sky!: Figure;
  painter!: Figure;

  private timer = 0;
  /**
   * One mark for each piece, in the order of pieces. A set mark is never cleared, so a placed
   * piece stays where it is.
   */
  private readonly isPlaced = [false, false, false, false, false, false];
  /**
   * Shared by all six pieces: a touch on a free piece sets it, and releasing a free piece clears
   * it.
   */
  private isClicked = false;
  private posList!: Homes;

  override start(): void {
    const { pieces } = this;
    for (const [index, piece] of pieces.entries()) this.wire(piece, index);
    // Has to happen while the pieces still lie where they started, since send brings them back
    // there.
    this.posList = new Homes(pieces);
  }

  private get pieces(): Node[] {
    return [this.node1, this.node2, this.node3, this.node4, this.node5, this.node6];
  }

  private get outlines(): Node[] {
    const { node1Action, node2Action, node3Action, node4Action, node5Action, node6Action } = this;
    return [node1Action, node2Action, node3Action, node4Action, node5Action, node6Action];
  }

  private wire(piece: Node, index: number): void {
    const isFree = () => !this.isWin && !this.isPlaced[index];
    // A touch on a placed piece leaves the flag as it was, instead of clearing it under a piece
    // that is being carried.
    piece.on('start', () => void (this.isClicked = isFree() || this.isClicked), this);
    piece.on('move', (touch) => isFree() && this.isClicked && this.carry(piece, touch), this);
    piece.on('lift', () => isFree() && this.release(piece), this);
  }

  private carry(piece: Node, touch: Touch): void {
    follow(piece, touch);
    // Keeps the move from reaching further nodes, which might react to it as well.
    touch.stopPropagation();
  }

  private release(released: Node): void {
    this.isClicked = false;
    const { pieces, outlines } = this;
    // Looks through all pieces not yet placed, each against its own outline; -1 means that none
    // fits.
    const found = pieces.findIndex((piece, index) => !this.isPlaced[index] && this.fits(piece, index));
    if (found < 0) {
      this.posList.send(released);
      return;
    }
    // Marked before the slide begins, so the piece can't be grabbed again on its way.
    this.isPlaced[found] = true;
    tween(pieces[found], to(0.2, outlines[found].position));
    this.onBtnSound();
    // The orange has served as the sun until now, so the view outside turns dark when it leaves.
    if (found === LAST) this.sky.play('dusk');
  }

  /**
   * Full containment is much stricter than overlap: the straw is refused 70 beside its outline,
   * while the orange is accepted 70 off on both axes.
   */
  private fits(piece: Node, index: number): boolean {
    const outline = this.outlines[index];
    if (index === LAST) return piece.overlaps(outline);
    return contains(piece.worldBox(), outline.worldBox());
  }

  override update(dt: number): void {
    this.timer += dt;
    // Without the check of isWin the finale would start anew on each frame, as the marks remain
    // set.
    if (this.timer > SETTLED && !this.isWin && this.isPlaced.every(Boolean)) this.righrAnimation();
  }

  private righrAnimation(): void {
    // Comes first, because it also stops further dragging through isFree.
    this.isWin = true;
    this.water.active = true;
    this.water.scale = 0.1;
    const serve = call(() => {
      audio.playEffect(this.daoshuiSound);
      this.painter.play('cheer');
      tween(this.titleLabel, to(0.3, { opacity: 255 }));
      this.succeed({ start: 0.5, solved: 0.2, finished: 2 });
    });
    // Sound, cheering, title and success wait until the juice has grown from 0.1 to full size.
    tween(this.water, to(0.3, { scale: 1 }), serve);
  }
}

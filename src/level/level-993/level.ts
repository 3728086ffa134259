import { PieceLevel } from '../../component/piece-level';
import { ClipPlayer, call, component, delay, type Node, stopAll, to, tween } from '../../engine';

/** Nobody looks at an empty box. With a cat in it, everybody does. */
@component('kvorm_qev_level-993')
export class Level_993 extends PieceLevel {
  /** The cat, and the box. */
  m1!: Node;
  m2!: Node;
  /** The cat in the box. */
  m3!: Node;
  star!: Node;

  override onLoad(): void {
    const { m1: cat, m3: catInBox } = this;
    catInBox.active = false;
    this.star.active = false;
    this.addPiece(cat);
  }

  /** This one never asks for attention. */
  override update(): void {}

  /** Caught on its way home it stays where it is, and belongs there from now on. */
  protected override touchStart(piece: Node): void {
    if (this.state === 1) return;
    stopAll(piece);
    this.posList[piece.name] = piece.position;
    super.touchStart(piece);
  }

  protected override judge(): boolean {
    const { m1: cat, m2: box, m3: catInBox, star, gameBase } = this;
    if (!cat.overlaps(box)) return false;
    this.state = 1;
    tween(
      cat,
      to(0.3, box.position),
      delay(0.1),
      call(() => {
        catInBox.active = true;
        tween(box, to(0.1, { opacity: 0 }));
        star.active = true;
        this.getComponent(ClipPlayer)?.play();
        gameBase.playRightStarSound();
      }),
      to(0.1, { opacity: 0 }),
      delay(0.4),
      call(() => gameBase.gameRight()),
    );
    return true;
  }
}

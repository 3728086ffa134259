import { glide, isTap } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import { component, type Node, type Touch, to, tween } from '../../engine';

/** Pushed further to the left than `FAR` it slides on to `OPEN` by itself. */
const [FAR, OPEN] = [150, 80];

/** A long queue at the driving school. Its sign hides another one, and slides to the left. */
@component('kvorm_qev_level-880')
export class Level_880 extends PieceLevel {
  m1!: Node;

  override onLoad(): void {
    this.addPiece(this.m1);
    this.m1.on('lift', this.letGo, this);
  }

  protected override touchMove(piece: Node, { delta }: Touch): void {
    if (!this.isClicked || this.state === 1) return;
    piece.x = Math.max(OPEN, piece.x + Math.min(0, delta.x));
    if (piece.x >= FAR) return;
    this.state = 1;
    tween(piece, to(0.3, { x: OPEN }));
    this.scheduleOnce(() => this.gameBase.gameRight(), 0.1);
  }

  protected override touchEnd(): void {
    // Where the finger has left the glass is told by `letGo`.
  }

  private letGo(touch: Touch): void {
    if (this.state === 1) return;
    this.isClicked = false;
    glide(this.m1, this.posList[this.m1.name], 0.1);
    if (isTap(touch)) return;
    this.scheduleOnce(() => {
      if (this.state !== 1) this.gameBase.showWrong(touch);
    }, 0.5);
  }
}

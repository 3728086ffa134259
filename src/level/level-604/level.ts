import { callPiece } from '../../component/gesture';
import { HomingPieceLevel } from '../../component/piece-level';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  type Node,
  type Sound,
  set,
  to,
  tween,
} from '../../engine';

/** Half a bun, a sausage, and a copier. */
@component('kvorm_qev_level-604')
export class Level_604 extends HomingPieceLevel {
  /** The sausage. */
  m1!: Node;
  /** The other half of the bun. */
  m2!: Node;
  /** The half that is there, and what joins it: the sausage in it, itself, the mustard and the steam. */
  m4!: Node;
  shiningParticel!: Node;
  kvorm_qev_star!: Sound;

  /** The copy has been made. */
  private only1 = false;

  override onLoad(): void {
    const { m1: sausagePiece, m2: otherHalf, m4: bun } = this;
    callPiece(sausagePiece);
    const [sausage, , mustard, steam] = bun.children;
    for (const later of [otherHalf, this.shiningParticel, sausage, mustard, steam]) later.active = false;
    // Whoever wants the sausage now is shown what is missing.
    sausagePiece.on('start', () => void (this.only1 || this.gameBase.shakeNode(bun)), this);
  }

  onCopy(): void {
    const { m1: sausagePiece, m2: otherHalf } = this;
    if (this.only1) return;
    this.only1 = true;
    this.gameBase.onClickSound();
    otherHalf.active = true;
    this.getComponent(ClipPlayer)?.play();
    this.addPiece(sausagePiece);
    sausagePiece.on('start', () => this.gameBase.onClickSound(), this);
  }

  protected override onRelease(): void {
    this.gameBase.onClickSound();
  }

  protected override judge(): boolean {
    const { m1: sausage, m4: bun, gameBase } = this;
    if (!bun.overlaps(sausage)) return false;
    this.state = 1;
    // Meanwhile nothing else is wrong.
    gameBase.isGame = false;
    tween(
      sausage,
      to(0.3, { x: bun.x, y: bun.y - 50 }),
      delay(0.25),
      set({ opacity: 0 }),
      call(() => {
        for (const part of bun.children) part.active = true;
        this.shiningParticel.active = true;
        audio.playEffect(this.kvorm_qev_star);
      }),
      delay(1),
      call(() => {
        gameBase.isGame = true;
        gameBase.gameRight();
      }),
    );
    return true;
  }
}

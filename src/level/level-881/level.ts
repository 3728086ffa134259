import { PieceLevel } from '../../component/piece-level';
import { audio, component, type Node, type Sound, Sprite, type Touch } from '../../engine';

/** She wants to fish in a frozen lake. Of four things she needs two. */
@component('kvorm_qev_level-881')
export class Level_881 extends PieceLevel {
  /** She with empty hands. Her children: she with either thing, named like that, and with both. */
  m1!: Node;
  /** What is on offer; the right ones are `m3` and `m5`. */
  m2!: Node;
  m3!: Node;
  m4!: Node;
  m5!: Node;
  sister_laugh!: Sound;

  override onLoad(): void {
    for (const piece of [this.m2, this.m3, this.m4, this.m5]) this.addPiece(piece);
    for (const later of this.m1.children) later.active = false;
  }

  protected override touchEnd(piece: Node, touch: Touch): void {
    this.gameBase.onClickSound();
    super.touchEnd(piece, touch);
  }

  protected override judge(piece: Node): boolean {
    if ((piece !== this.m3 && piece !== this.m5) || !this.m1.overlaps(piece)) return false;
    this.hand(piece);
    return true;
  }

  private hand(piece: Node): void {
    const { m1: her, gameBase } = this;
    const [one, other, equipped] = her.children;
    her.get(Sprite).enabled = false;
    her.child(piece.name)!.active = true;
    piece.active = false;
    if (!one.active || !other.active || this.isWin) return;
    for (const half of [one, other]) half.active = false;
    equipped.active = true;
    gameBase.shakeNode(her);
    audio.playEffect(this.sister_laugh);
    gameBase.gameRight(0.4);
  }
}

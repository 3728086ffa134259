import { HomingPieceLevel } from '../../component/piece-level';
import { audio, component, type Node, type Sound } from '../../engine';

/** Seconds that a defeat lasts. */
const DOWN = 1;

/** A tug of war against a bear. Strength isn't everything, if there is a tractor. */
@component('kvorm_qev_level-570')
export class Level_570 extends HomingPieceLevel {
  /** The bear, and the bear beaten; the boy beaten. */
  s1!: Node;
  s2!: Node;
  s3!: Node;
  /** The boy's side: his help and its rope, and the place where help is welcome. */
  m1!: Node;
  /** The help. */
  m5!: Node;
  boxSound!: Sound;

  /** Help has come. */
  private only1 = false;

  override onLoad(): void {
    const [helper, rope] = this.m1.children;
    for (const later of [this.s2, this.s3, helper, rope]) later.active = false;
    this.addPiece(this.m5);
  }

  protected override judge(helper: Node): boolean {
    const [pulling, rope, place] = this.m1.children;
    if (this.only1 || !helper.overlaps(place)) return false;
    this.only1 = true;
    helper.active = false;
    pulling.active = true;
    rope.active = true;
    return true;
  }

  onStartBtn(): void {
    if (this.state === 1 || this.isMerge || this.isClicked) return;
    audio.playEffect(this.boxSound);
    if (this.only1) this.win();
    else this.lose();
  }

  private win(): void {
    this.state = 1;
    this.s1.active = false;
    this.s2.active = true;
    this.gameBase.gameRight(1);
  }

  /** He may try again. */
  private lose(): void {
    const show = (isDown: boolean) => {
      this.isMerge = isDown;
      this.s3.active = isDown;
      this.m1.active = !isDown;
    };
    show(true);
    this.gameBase.showWrong();
    this.scheduleOnce(() => show(false), DOWN);
  }
}

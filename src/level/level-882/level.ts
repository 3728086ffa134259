import { PieceLevel } from '../../component/piece-level';
import { audio, component, type Node, type Sound } from '../../engine';

/** Three beds, and an elephant to try them. */
@component('kvorm_qev_level-882')
export class Level_882 extends PieceLevel {
  m1!: Node;
  /** Two that look good, and one that is. */
  m2!: Node;
  m4!: Node;
  m5!: Node;
  /** He sleeps. */
  m3!: Node;
  sister_laugh!: Sound;
  /** The sound of a bed that won't do. */
  creak!: Sound;

  override onLoad(): void {
    this.m3.active = false;
    this.addPiece(this.m1);
  }

  protected override judge(tester: Node): boolean {
    const beds = [this.m2, this.m4, this.m5].filter((bed) => bed.overlaps(tester));
    const [bed] = beds.sort((a, b) => a.distanceTo(tester) - b.distanceTo(tester));
    if (bed !== this.m5) {
      if (bed) {
        this.gameBase.shakeNode(bed);
        audio.playEffect(this.creak);
      }
      return false;
    }
    this.state = 1;
    tester.active = false;
    this.m3.active = true;
    this.gameBase.shakeNode(this.m3);
    audio.playEffect(this.sister_laugh);
    this.gameBase.gameRight(1);
    return true;
  }
}

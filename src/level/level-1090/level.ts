import { PieceLevel } from '../../component/piece-level';
import { audio, call, component, delay, type Node, type Sound, to, tween } from '../../engine';

/** It rains on one man only, and his hair must not get wet. Luckily it comes off. */
@component('kvorm_qev_level-1090')
export class Level_1090 extends PieceLevel {
  /** The hair, and where it gets wet. */
  m1!: Node;
  m2!: Node;
  /** The man as he is, and as he smiles. */
  m3!: Node;
  brotherSmile!: Sound;

  override onLoad(): void {
    this.addPiece(this.m1);
  }

  protected override judge(hair: Node): boolean {
    if (hair.overlaps(this.m2)) return false;
    this.state = 1;
    tween(
      hair,
      to(0.3, { opacity: 0 }),
      delay(0.1),
      call(() => this.changeLook()),
      delay(0.2),
      call(() => this.laugh()),
      delay(0.5),
      call(() => this.gameBase.gameRight()),
    );
    return true;
  }

  private changeLook(): void {
    const [worried, smiling] = this.m3.children;
    worried.active = false;
    smiling.active = true;
  }

  private laugh(): void {
    this.verticalAnimtion(this.m3);
    audio.playEffect(this.brotherSmile);
  }
}

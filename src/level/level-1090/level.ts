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
    const { m1: hair } = this;
    this.addPiece(hair);
  }

  protected override judge(hair: Node): boolean {
    const { m2: head } = this;
    if (hair.overlaps(head)) return false;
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
    const { m3: man } = this;
    const [worried, smiling] = man.children;
    worried.active = false;
    smiling.active = true;
  }

  private laugh(): void {
    const { m3: man } = this;
    this.verticalAnimtion(man);
    audio.playEffect(this.brotherSmile);
  }
}

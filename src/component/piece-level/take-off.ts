import { audio, call, delay, type Node, type Sound, to, tween } from '../../engine';
import { PieceLevel } from './piece-level';

/** Something has to come off somebody; then he smiles. */
export abstract class TakeOffLevel extends PieceLevel {
  /** What weighs on him, and the place that it has to leave. */
  m1!: Node;
  m2!: Node;
  /** He: as he is, and as he smiles. */
  m3!: Node;
  brotherSmile!: Sound;

  override onLoad(): void {
    this.addPiece(this.m1);
  }

  protected override judge(burden: Node): boolean {
    const { m2: place, m3: man } = this;
    if (burden.overlaps(place)) return false;
    this.state = 1;
    const [before, after] = man.children;
    tween(
      burden,
      to(0.3, { opacity: 0 }),
      delay(0.1),
      call(() => {
        before.active = false;
        after.active = true;
      }),
      delay(0.2),
      call(() => {
        this.verticalAnimtion(man);
        audio.playEffect(this.brotherSmile);
      }),
      delay(0.5),
      call(() => this.gameBase.gameRight()),
    );
    return true;
  }
}

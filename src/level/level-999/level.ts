import { PieceLevel } from '../../component/piece-level';
import { audio, call, component, delay, type Node, type Sound, to, tween } from '../../engine';

/** No present cheers him up: he has to get something off his mind. */
@component('kvorm_qev_level-999')
export class Level_999 extends PieceLevel {
  /** What he thinks of, and the place that it must leave. */
  m1!: Node;
  m2!: Node;
  /** He: sad, then happy. */
  m3!: Node;
  brotherSmile!: Sound;

  override onLoad(): void {
    this.addPiece(this.m1);
  }

  protected override judge(): boolean {
    const { m1, m2, m3, gameBase } = this;
    if (m1.overlaps(m2)) return false;
    this.state = 1;
    const [sad, happy] = m3.children;
    tween(
      m1,
      to(0.3, { opacity: 0 }),
      delay(0.1),
      call(() => {
        sad.active = false;
        happy.active = true;
      }),
      delay(0.2),
      call(() => {
        this.verticalAnimtion(m3);
        audio.playEffect(this.brotherSmile);
      }),
      delay(0.5),
      call(() => gameBase.gameRight()),
    );
    return true;
  }
}

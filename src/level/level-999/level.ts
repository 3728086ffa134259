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
    const { m1: worry } = this;
    this.addPiece(worry);
  }

  protected override judge(): boolean {
    const { m1: worry, m2: mind, m3: man, gameBase } = this;
    if (worry.overlaps(mind)) return false;
    this.state = 1;
    const [sad, happy] = man.children;
    tween(
      worry,
      to(0.3, { opacity: 0 }),
      delay(0.1),
      call(() => {
        sad.active = false;
        happy.active = true;
      }),
      delay(0.2),
      call(() => {
        this.verticalAnimtion(man);
        audio.playEffect(this.brotherSmile);
      }),
      delay(0.5),
      call(() => gameBase.gameRight()),
    );
    return true;
  }
}

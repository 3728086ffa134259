import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  call,
  component,
  delay,
  forever,
  type Node,
  type Sound,
  set,
  show,
  to,
  tween,
} from '../../engine';

/** A dryer without a socket, a candle without a flame, and a letter from the lady over there. */
@component('kvorm_qev_level-1095')
export class Level_1095 extends PieceLevel {
  /** The letter, and whom it has to reach. */
  m1!: Node;
  m2!: Node;
  /** The snowman as he was, as he is now, and his heart. */
  m3!: Node;
  /** What becomes of the snow at his feet: water. */
  m4!: Node;
  m5!: Node;
  firAudio!: Sound;

  override onLoad(): void {
    const { m1: letter, m4: pool } = this;
    this.addPiece(letter);
    pool.active = false;
  }

  protected override judge(letter: Node): boolean {
    const { m2: target, m3: snowman } = this;
    if (!letter.overlaps(target)) return false;
    const [cold, warm, heart] = snowman.children;
    this.state = 1;
    const soften = () => {
      cold.active = false;
      warm.active = true;
    };
    tween(letter, to(0.3, { opacity: 0 }), delay(0.1), call(soften));
    tween(
      heart,
      delay(0.6),
      set({ scale: 0 }),
      show(),
      to(0.4, { scale: 1 }),
      delay(0.1),
      call(() => this.melt()),
    );
    return true;
  }

  private melt(): void {
    const { m3: snowman, m4: pool, m5: heap, gameBase } = this;
    audio.playEffect(this.firAudio);
    tween(snowman.children[2], forever(to(0.1, { scale: 1.1 }), to(0.1, { scale: 1 })));
    heap.opacity = 0;
    pool.active = true;
    const done = () => {
      gameBase.gameRight();
      heap.active = false;
    };
    this.scheduleOnce(done, 0.3);
  }
}

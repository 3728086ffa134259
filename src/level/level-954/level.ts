import { Response } from '../../component/gesture';
import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  call,
  component,
  contains,
  delay,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A bar's height at rest, and at most. */
const [REST, TALLEST] = [219, 1100];
/** How the height of a touch becomes a volume. */
const [OFFSET, DIVISOR, SOFTEST] = [200, 817, 0.3];

/** A toy without an end: coloured keys that sing. The higher the touch, the louder the note and the taller its bar. */
@component('kvorm_qev_level-954')
export class Level_954 extends PieceLevel {
  /** The bars, and the keys in the same order. */
  m1!: Node;
  m2!: Node;
  pianoAudio: Sound[] = [];

  /** 1 while a key's note and bar are on their way. */
  private btnStatus: number[] = [];

  override onLoad(): void {
    const { m2: keys } = this;
    audio.pauseAll(this);
    this.node.get(Response).sound = null;
    this.btnStatus = keys.children.map(() => 0);
    for (const kind of ['start', 'move', 'end', 'cancel'] as const) keys.on(kind, this.clickMusic, this);
  }

  override onDestroy(): void {
    audio.resumeAll(this);
  }

  clickMusic({ location }: Touch): void {
    const key = this.m2.children.findIndex((each) => contains(each.worldBox(), location));
    if (key < 0 || this.btnStatus[key]) return;
    this.btnStatus[key] = 1;
    const height = location.y - OFFSET;
    // Music that the player makes is heard whatever the settings say.
    audio.play(this.pianoAudio[key], false, Math.max(SOFTEST, height / DIVISOR));
    tween(
      this.m1.children[key],
      to(0.1, { height: Math.max(REST, Math.min(TALLEST, height)) }, 'quadOut'),
      delay(0.1),
      to(0.6, { height: REST }, 'quadIn'),
      call(() => {
        this.btnStatus[key] = 0;
      }),
    );
  }
}

import { PieceLevel } from '../../component/piece-level';
import { audio, component, type Node, type Sound, type Touch } from '../../engine';

/** Where the curtains hang open, and where each is closed. */
const OPEN = 430;
const [LEFT_CLOSED, RIGHT_CLOSED] = [-180, 196];

/** It is too bright for the baby: both curtains have to be drawn. */
@component('kvorm_qev_level-994')
export class Level_994 extends PieceLevel {
  /** The bright room, and the dark one. */
  m1!: Node;
  m2!: Node;
  /** The curtains. */
  m3!: Node;
  m4!: Node;
  kvorb_qev_curtain!: Sound;

  override onLoad(): void {
    const { m2: darkRoom, m3: leftCurtain, m4: rightCurtain } = this;
    darkRoom.active = false;
    leftCurtain.x = -OPEN;
    rightCurtain.x = OPEN;
    for (const curtain of [leftCurtain, rightCurtain]) this.addPiece(curtain);
  }

  override update(dt: number): void {
    const { m1: brightRoom, m2: darkRoom, m3: leftCurtain, m4: rightCurtain } = this;
    super.update(dt);
    if (this.state !== 0 || !this.isClosed(leftCurtain) || !this.isClosed(rightCurtain)) return;
    this.state = 1;
    this.scheduleOnce(() => {
      brightRoom.active = false;
      darkRoom.active = true;
      this.gameBase.gameRight(0.5);
    }, 0.5);
  }

  private isClosed(curtain: Node): boolean {
    return curtain.x === (curtain === this.m3 ? LEFT_CLOSED : RIGHT_CLOSED);
  }

  protected override touchStart(curtain: Node): void {
    if (this.state === 1 || this.isClosed(curtain)) return;
    audio.playEffect(this.kvorb_qev_curtain);
  }

  /** A curtain goes only where it closes. */
  protected override touchMove(curtain: Node, { delta }: Touch): void {
    if (this.state === 1) return;
    if (curtain === this.m3) curtain.x = Math.min(LEFT_CLOSED, curtain.x + Math.max(0, delta.x));
    else curtain.x = Math.max(RIGHT_CLOSED, curtain.x + Math.min(0, delta.x));
  }

  /** Not quite drawn, it slides back; nobody calls that wrong. */
  protected override judge(curtain: Node): boolean {
    if (!this.isClosed(curtain)) this.sendHome(curtain);
    return true;
  }
}

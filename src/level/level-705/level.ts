import { PieceLevel } from '../../component/piece-level';
import {
  audio,
  ClipPlayer,
  call,
  component,
  delay,
  forever,
  type Node,
  type Sound,
  to,
  tween,
} from '../../engine';

/** The music plays, the lights are on, and he stands by the wall. */
@component('kvorm_qev_level-705')
export class Level_705 extends PieceLevel {
  /** He and she: the first child of each dances, the second is the hand. */
  m1!: Node;
  m2!: Node;
  /** Where he dances. */
  m3!: Node;
  jingle!: Sound;

  override onLoad(): void {
    this.addPiece(this.m1);
  }

  protected override judge(): boolean {
    const { m1: he, m2: she, m3: beside, gameBase } = this;
    if (!he.children[1].overlaps(she.children[1])) return false;
    this.state = 1;
    tween(
      he,
      to(0.3, beside.position),
      call(() => this.dance()),
      delay(0.2),
      call(() => {
        if (gameBase.moveResetNode) gameBase.moveResetNode.active = false;
      }),
      delay(3),
      call(() => gameBase.gameRight()),
    );
    return true;
  }

  private dance(): void {
    const { m1: he, m2: she } = this;
    audio.playEffect(this.jingle);
    this.getComponent(ClipPlayer)?.play();
    for (const dancer of [he, she]) this.rotationAnimation(dancer.children[0]);
  }

  /** Sways to and fro. */
  private rotationAnimation(node: Node): void {
    tween(node, forever(to(0.4, { angle: -10 }), to(0.4, { angle: 10 })));
  }
}

import { PieceLevel } from '../../component/piece-level';
import { audio, call, component, delay, type Node, type Sound, to, tween } from '../../engine';

/** The forecast decides the weather: a fried egg on the map passes for the sun. */
@component('kvorm_qev_level-998')
export class Level_998 extends PieceLevel {
  /** The egg, the storm on the map, and the egg that lies there. */
  m1!: Node;
  m2!: Node;
  m3!: Node;
  /** The weather outside: bad, then good. */
  m4!: Node;
  star!: Node;
  sister_laugh!: Sound;

  override onLoad(): void {
    this.addPiece(this.m1);
  }

  protected override judge(): boolean {
    const { m1, m2, m3, m4, star, gameBase } = this;
    if (!m1.overlaps(m2)) return false;
    this.state = 1;
    const [bad, good] = m4.children;
    tween(
      m1,
      to(0.3, m2.position),
      delay(0.1),
      call(() => {
        m1.opacity = 0;
        m3.active = true;
      }),
      delay(0.1),
      call(() => {
        star.active = true;
        gameBase.playRightStarSound();
        bad.active = false;
        good.active = true;
      }),
      delay(0.4),
      call(() => audio.playEffect(this.sister_laugh)),
      delay(0.5),
      call(() => gameBase.gameRight()),
    );
    return true;
  }
}

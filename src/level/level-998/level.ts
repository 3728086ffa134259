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
    const { m1: egg } = this;
    this.addPiece(egg);
  }

  protected override judge(): boolean {
    const { m1: egg, m2: storm, m3: sun, m4: weather, star, gameBase } = this;
    const [bad, good] = weather.children;
    if (!egg.overlaps(storm)) return false;
    this.state = 1;
    tween(
      egg,
      to(0.3, storm.position),
      delay(0.1),
      call(() => {
        egg.opacity = 0;
        sun.active = true;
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

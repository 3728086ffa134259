import { follow } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import {
  audio,
  by,
  ClipPlayer,
  call,
  component,
  forever,
  type Node,
  type Sound,
  stopAll,
  type Touch,
  to,
  tween,
} from '../../engine';

/** A tooth is missing. The mouse under the floor sits on it. */
@component('kvorm_qev_level-471')
export class Level_471 extends LevelRules {
  /** The tooth, and the gap where it belongs. */
  ya!: Node;
  yaPos!: Node;
  /** His face with and without the gap. */
  face0!: Node;
  face1!: Node;
  light!: Node;
  snapSound!: Sound;
  squeakSound!: Sound;

  override start(): void {
    this.ya.on('start', () => this.gameBase.onClickSound(), this);
    this.ya.on('move', (touch) => this.move(touch), this);
  }

  /** It needn't be let go: near the gap it finds its place by itself. */
  private move(touch: Touch): void {
    const { ya, yaPos } = this;
    if (this.isWin) return;
    follow(ya, touch);
    if (!ya.overlaps(yaPos)) return;
    this.isWin = true;
    stopAll(ya);
    tween(
      ya,
      to(0.3, yaPos.position),
      call(() => this.smile()),
    );
  }

  private smile(): void {
    const { ya, face0, face1, light, gameBase } = this;
    ya.active = false;
    face0.active = false;
    face1.active = true;
    audio.playEffect(this.snapSound);
    this.getComponent(ClipPlayer)?.play();
    this.scheduleOnce(() => audio.playEffect(this.squeakSound), 0.5);
    tween(
      light,
      to(0.3, { opacity: 255 }),
      call(() => gameBase.gameRight(1.5)),
    );
    tween(light, forever(by(2, { angle: 360 })));
  }
}

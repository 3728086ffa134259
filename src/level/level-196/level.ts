import type { FloatEffect } from '../../component/float-effect';
import { callScrolled } from '../../component/gesture';
import { LevelBase } from '../../component/level-base';
import { audio, call, component, delay, type Node, type Sound, to, tween } from '../../engine';

/** The sky can't be pushed further to the left than this. */
const LEFT_END = -137.24;
/** From here on the sky comes by itself, until the meteor is above the bench. */
const [FAR_ENOUGH, ABOVE] = [-36, 135];

/** Two watch a shower of meteors. One of these parts them, once the whole sky has been pulled over their heads. */
@component('kvorm_qev_level-196')
export class Level_196 extends LevelBase {
  /** The sky. */
  bg!: Node;
  stoneEff!: FloatEffect;
  weiSound!: Sound;
  emojis: Node[] = [];

  override start(): void {
    for (const emoji of this.emojis) emoji.active = false;
    callScrolled(this.bg);
    this.regTouchEvent(
      this.bg,
      () => this.onClickSound(),
      ({ delta }) => this.pull(delta.x),
    );
  }

  private pull(way: number): void {
    const { bg } = this;
    bg.x = Math.max(LEFT_END, bg.x + way);
    if (bg.x <= FAR_ENOUGH) return;
    this.isWin = true;
    bg.offOwner(this);
    tween(
      bg,
      to(0.5, { x: ABOVE }),
      delay(0.1),
      call(() => this.part()),
    );
  }

  private part(): void {
    this.gameRight(1);
    this.playLikeAnimSound();
    audio.playEffect(this.weiSound);
    this.stoneEff.enabled = true;
    this.scheduleOnce(() => {
      for (const emoji of this.emojis) emoji.active = true;
    }, 0.5);
  }
}

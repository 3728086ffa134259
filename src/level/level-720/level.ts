import { LevelRules } from '../../component/level-base';
import { LevelEvent } from '../../component/outcome';
import { Verdict } from '../../component/pen';
import { audio, call, component, events, type Node, type Sound, type Touch, to, tween } from '../../engine';

/** Seconds until an unsolved level calls attention to the hint. */
const PATIENCE = 60;

/** A witch sits in the air. One stroke gives her a broomstick. */
@component('kvorm_qev_level-720')
export class Level_720 extends LevelRules {
  /** The picture without it, and the whole one. */
  pic1: Node | null = null;
  pic2!: Node;
  /** The pencil. */
  tip: Node | null = null;
  shanAudio!: Sound;

  isTip = false;
  timer = 0;

  override onLoad(): void {
    this.pic2.opacity = 0;
    this.pic2.children[0].active = false;
  }

  override update(dt: number): void {
    if (this.isWin) return;
    this.timer += dt;
    if (this.timer <= PATIENCE || this.isTip) return;
    this.isTip = true;
    events.emit(LevelEvent.Stuck);
  }

  /** Hears from the pen what a stroke was worth. */
  onBtn(touch: Touch, data: number): void {
    if (this.isWin) return;
    if (Number(data) !== Verdict.Right) {
      this.gameBase.showWrong(touch);
      return;
    }
    this.gameBase.gameRight(1.6);
    if (this.tip) this.tip.active = false;
    if (this.pic1) tween(this.pic1, to(0.5, { opacity: 0 }));
    tween(
      this.pic2,
      to(0.4, { opacity: 255 }),
      call(() => audio.playEffect(this.shanAudio)),
    );
  }
}

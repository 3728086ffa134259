/*
 * Decides a choice between four tools with a single handler. Each tap makes the click sound; a
 * wrong tool is then marked where it was touched, and the right one reports the win, plays its
 * sound and shrinks the ice.
 */
import { LevelRules } from '../../component/level-base';
import { audio, component, type Node, type Sound, type Touch, to, tween } from '../../engine';

/** A computer that is frozen, in every sense. */
@component('kvorm_qev_level-571')
export class Level_571 extends LevelRules {
  /** The ice. */
  m5!: Node;
  yaohe!: Sound;

  onBtn(touch: Touch, data: string): void {
    const { m5: ice } = this;
    this.gameBase.playClickSound();
    // The data is a string, so it is compared with '2' and not with 2. The dryer stands at index 2
    // of the tools list in the prefab.
    if (data !== '2') {
      this.gameBase.showWrong(touch);
      return;
    }
    this.gameBase.gameRight(1.1);
    audio.playEffect(this.yaohe);
    tween(ice, to(0.3, { scale: 0.05 }));
  }
}

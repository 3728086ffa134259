import { ScratchOff } from '../../component/scratch-off';
import { audio, call, component, delay, type Node, type Sound, tween } from '../../engine';

/** An old painting under a hundred years of dust. The lady in it can't wait. */
@component('kvorm_qev_level-714')
export class Level_714 extends ScratchOff {
  /** She outside. */
  m2!: Node;
  /** She in the painting. */
  m3!: Node;
  /** What is seen between the two. */
  m5!: Node;
  sister_laugh!: Sound;

  override onLoad(): void {
    super.onLoad();
    for (const later of [this.m2, this.m5]) later.active = false;
  }

  protected succeed(): void {
    const { m2: outside, m3: painted, m5: flash, gameBase } = this;
    tween(
      this.node,
      delay(0.2),
      call(() => void (painted.active = false)),
      delay(0.3),
      call(() => void (flash.active = true)),
      delay(0.3),
      call(() => {
        flash.active = false;
        outside.active = true;
        audio.playEffect(this.sister_laugh);
        gameBase.shakeNode(outside);
        gameBase.gameRight();
      }),
    );
  }
}

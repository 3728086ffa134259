import { ScratchOff } from '../../component/scratch-off';
import { audio, call, component, delay, type Node, type Sound, tween } from '../../engine';

/** The snowman has no nose, and the heap of snow beside him has ears. */
@component('kvorm_qev_level-717')
export class Level_717 extends ScratchOff {
  /** The thief in his hole, and outside. */
  m3!: Node;
  m7!: Node;
  /** The snowman without his nose, and with it. */
  m5!: Node;
  m6!: Node;
  sister_laugh!: Sound;

  override onLoad(): void {
    super.onLoad();
    for (const later of [this.m6, this.m7]) later.active = false;
  }

  protected succeed(): void {
    const { m3: hidden, m5: robbed, m6: mended, m7: thief, gameBase } = this;
    audio.playEffect(this.sister_laugh);
    tween(
      this.node,
      delay(0.2),
      call(() => {
        hidden.active = false;
        thief.active = true;
      }),
      delay(0.2),
      call(() => {
        mended.active = true;
        robbed.active = false;
        gameBase.shakeNode(mended);
        gameBase.gameRight();
      }),
    );
  }
}

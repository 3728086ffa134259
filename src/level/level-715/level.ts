import { ScratchOff } from '../../component/scratch-off';
import { audio, call, component, delay, type Node, type Sound, tween } from '../../engine';

/** The photographer waits, and her face is full of chocolate. */
@component('kvorm_qev_level-715')
export class Level_715 extends ScratchOff {
  /** She before the photo. */
  m3!: Node;
  /** The photo; its first child is she. */
  m5!: Node;
  sister_laugh!: Sound;

  override onLoad(): void {
    super.onLoad();
    this.m5.active = false;
  }

  protected succeed(): void {
    const { m3: before, m5: photo, gameBase } = this;
    tween(
      this.node,
      delay(0.2),
      call(() => {
        before.active = false;
        photo.active = true;
        audio.playEffect(this.sister_laugh);
      }),
      delay(0.1),
      call(() => gameBase.shakeNode(photo.children[0])),
      delay(0.3),
      call(() => gameBase.gameRight()),
    );
  }
}

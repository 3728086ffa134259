import { Jigsaw } from '../../component/picture-puzzle';
import { audio, component, type Node, type Sound, to, tween } from '../../engine';

/** Somebody jumped over the moon, and not quite high enough. */
@component('kvorm_qev_level-10')
export class Level_10 extends Jigsaw {
  /** The moon's light, and what holds it together. */
  glow!: Node;
  plasters!: Node;
  shineSound!: Sound;

  protected onPuzzleFinishCallBack(): void {
    super.onPuzzleFinishCallBack();
    for (const node of [this.glow, this.plasters])
      tween(node, to(0.5, { opacity: 255, scale: 1 }, 'backOut'));
    audio.playEffect(this.shineSound);
  }
}

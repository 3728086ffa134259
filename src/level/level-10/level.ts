import { FloatEffect } from '../../component/float-effect';
import { Jigsaw } from '../../component/picture-puzzle';
import { audio, component, jumpTo, type Node, parallel, type Sound, to, tween } from '../../engine';

/** Over the moon, this time: from where to where, and how high. */
const [RUN_UP, LANDING, HEIGHT] = [{ x: -285, y: -430 }, { x: 285, y: -400 }, 670];

/** Somebody jumped over the moon, and not quite high enough. */
@component('kvorm_qev_level-10')
export class Level_10 extends Jigsaw {
  /** The moon's light, and what holds it together. */
  glow!: Node;
  plasters!: Node;
  shineSound!: Sound;
  /** Who broke it, and tries again. */
  cow!: Node;

  protected override onPuzzleFinishCallBack(): void {
    super.onPuzzleFinishCallBack();
    for (const node of [this.glow, this.plasters])
      tween(node, to(0.5, { opacity: 255, scale: 1 }, 'backOut'));
    audio.playEffect(this.shineSound);
    this.cow.getComponent(FloatEffect)?.stop();
    tween(
      this.cow,
      to(0.35, { ...RUN_UP, angle: 30 }, 'quadOut'),
      parallel<Node>(jumpTo(1.3, LANDING, HEIGHT), to(1.3, { angle: -30 })),
    );
  }
}

/*
 * Adds a fifth step to the four strokes: once the painting is done, a panel offers pictures, and
 * the chosen one lands on her cheek. The choice sets off a chain in which each tween starts the
 * next part when it ends: picture, stars, then the win.
 */
import { type DecorateSelect, FourStrokes } from '../../component/beauty-parlour';
import { audio, call, component, type Node, to, tween } from '../../engine';

/** First the make-up, then a picture on her cheek. */
@component('kvorm_qev_level-296')
export class Level_296 extends FourStrokes {
  /**
   * Only a default: the prefab passes the number of the actual level.
   */
  levelID = -296;
  decorateSelectRoot!: DecorateSelect;
  /** A child for each picture. */
  describeIcon!: Node;

  protected readonly thresholds = [0.5, 0.75, 0.7, 0.7];
  protected override readonly eyes = 2;

  protected override onPainted(): void {
    this.decorateSelectRoot.initView(0, this.levelID, false);
  }

  setDecorateIndex(index: string): void {
    this.isWin = true;
    // Steps count from 0, so 4 is the fifth, after the four strokes.
    this.makeUpProgress.checkOff(4);
    // The index arrives as a string and counts the children in the order in which the prefab made
    // them.
    const icon = this.describeIcon.children[Number(index)];
    icon.active = true;
    icon.opacity = 0;
    icon.scale = 4;
    tween(
      icon,
      to(1, { scale: 1, opacity: 255 }),
      call(() => this.celebrate()),
    );
  }

  private celebrate(): void {
    const { starNode } = this;
    starNode.active = true;
    starNode.opacity = 0;
    tween(
      starNode,
      to(0.5, { opacity: 255 }),
      call(() => {
        this.gameRight(1.3);
        audio.playEffect(this.starSound);
      }),
    );
  }
}

import { LevelRules } from '../../component/level-base';
import { audio, ClipPlayer, call, component, type Node, type Sound, to, tween } from '../../engine';

/** Everybody shows off. The one who looks like a leaf can do all of it. */
@component('kvorm_qev_level-603')
export class Level_603 extends LevelRules {
  /** Its children are colours, in the order in which they come. */
  m1!: Node;
  kvorm_qev_star!: Sound;

  private colorIndex = 0;
  private starID = 0;

  override onLoad(): void {
    const { m1: swatches } = this;
    for (const colour of swatches.children) colour.opacity = 0;
  }

  onChameleonBtn(): void {
    if (this.isWin) return;
    this.isWin = true;
    this.starID = audio.playEffect(this.kvorm_qev_star, true);
    this.getComponent(ClipPlayer)?.play();
    this.gradientAnimation();
  }

  gradientAnimation(): void {
    const { m1: swatches } = this;
    const colours = swatches.children;
    tween(
      colours[this.colorIndex],
      to(0.2, { opacity: 255 }),
      call(() => {
        this.colorIndex++;
        if (this.colorIndex < colours.length) {
          this.gradientAnimation();
          return;
        }
        audio.stop(this.starID);
        this.gameBase.gameRight();
      }),
    );
  }

  /** The sparkling ends with the level, too. */
  override onDestroy(): void {
    audio.stop(this.starID);
  }
}

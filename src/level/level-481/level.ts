import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, type Node, to, tween } from '../../engine';

/** The one to be found, and what hides him, by their places in the list. */
const [HIM, COVER] = [3, 4];
/** Where the cover hides nobody. */
const ASIDE = 205;

/** Everybody here has a job. There is somebody else, though. */
@component('kvorm_qev_level-481')
export class Level_481 extends LevelRules {
  touchNode: Node[] = [];

  override onLoad(): void {
    const cover = this.touchNode[COVER];
    for (const [index, figure] of this.touchNode.entries()) {
      figure.on('start', () => void (!this.isWin && this.gameBase.playClickSound()), this);
      if (index === HIM) figure.on('lift', this.find, this);
      else if (index !== COVER)
        figure.on('lift', (touch) => void (!this.isWin && this.gameBase.showWrong(touch)), this);
    }
    makeDraggable(cover, this, { axis: 'x', when: () => !this.isWin, onDrop: () => this.find() });
  }

  /** Whoever has pushed the cover at all wants to know who is behind it. */
  private find(): void {
    if (this.isWin) return;
    tween(this.touchNode[COVER], to(0.2, { x: ASIDE }));
    this.gameBase.gameRight(1);
  }
}

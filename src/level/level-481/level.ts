import { makeDraggable } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, type Node, to, tween } from '../../engine';

/** The one to be found, and what hides him, by their places in the list. */
const [HIM, COVER] = [3, 4];
/** So far the cover has to be slid, and then it stands where it hides nobody. */
const [FAR, ASIDE] = [150, 205];

/** Everybody here has a job. There is somebody else, though. */
@component('kvorm_qev_level-481')
export class Level_481 extends LevelRules {
  touchNode: Node[] = [];

  override onLoad(): void {
    const cover = this.touchNode[COVER];
    const home = cover.x;
    for (const [index, figure] of this.touchNode.entries()) {
      figure.on('start', () => void (!this.isWin && this.gameBase.playClickSound()), this);
      if (index === HIM) figure.on('lift', this.find, this);
      else if (index !== COVER) figure.on('lift', (touch) => this.gameBase.showWrong(touch), this);
    }
    makeDraggable(cover, this, {
      axis: 'x',
      when: () => !this.isWin,
      onDrop: () => {
        if (Math.abs(cover.x - home) > FAR) this.find();
        else cover.x = home;
      },
    });
  }

  private find(): void {
    if (this.isWin) return;
    tween(this.touchNode[COVER], to(0.2, { x: ASIDE }));
    this.gameBase.gameRight(1);
  }
}

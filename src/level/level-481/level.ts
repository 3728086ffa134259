import { LevelRules } from '../../component/level-base';
import { ClipPlayer, component, type Node, type Touch } from '../../engine';

/** The one to be found, and what hides him, by their places in the list. */
const [HIM, COVER] = [3, 4];
/** So far the cover has to be pushed, and there it stays. */
const [FAR, ASIDE] = [150, 205];

/** Everybody here has a job. There is somebody else, though. */
@component('kvorm_qev_level-481')
export class Level_481 extends LevelRules {
  touchNode: Node[] = [];

  private home = { x: 0, y: 0 };

  override onLoad(): void {
    const cover = this.touchNode[COVER];
    this.home = cover.position;
    for (const [index, figure] of this.touchNode.entries()) {
      figure.on('start', () => void (!this.isWin && this.gameBase.playClickSound()), this);
      figure.on('lift', (touch) => this.release(index, touch), this);
    }
    cover.on('move', ({ delta }) => void (!this.isWin && (cover.x += delta.x)), this);
  }

  private release(index: number, touch: Touch): void {
    if (this.isWin) return;
    const cover = this.touchNode[COVER];
    if (index === HIM) this.find();
    else if (index !== COVER) this.gameBase.showWrong(touch);
    else {
      if (Math.abs(cover.x - this.home.x) > FAR) {
        this.home.x = ASIDE;
        this.find();
      }
      cover.position = this.home;
    }
  }

  private find(): void {
    this.getComponent(ClipPlayer)?.play();
    this.gameBase.gameRight(1);
  }
}

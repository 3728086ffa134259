import { LevelBase } from '../../component/level-base';
import { ClipPlayer, component, type Figure, length, type Node, type Touch } from '../../engine';

/** So far, in units, fingers have to rub in all. */
const FAR = 600;

/** A peacock tries to make a young lady laugh. Whoever tickles him opens his tail, and there are faces on it. */
@component('kvorm_qev_level-239')
export class Level_239 extends LevelBase {
  /** Its children are the feathers, as they stand in the open tail. */
  feathersParentNode!: Node;
  roleDragon!: Figure;

  private feathers: readonly Node[] = [];
  private featherOriginAngles: number[] = [];
  /** How far fingers have rubbed. */
  private dtx = 0;

  override onLoad(): void {
    this.feathers = this.feathersParentNode.children;
    this.featherOriginAngles = this.feathers.map((feather) => feather.angle);
    this.open(0);
    this.regTouchEvent(
      this.node,
      () => {
        if (this.isGame) this.onClickSound();
      },
      (touch) => this.tickle(touch),
    );
  }

  private tickle({ delta }: Touch): void {
    if (!this.isGame) return;
    // The foremost feather goes where the first finger pulls.
    if (this.dtx === 0) this.feathersParentNode.scaleX = delta.x < 0 ? -1 : 1;
    this.dtx += length(delta);
    const gameProgress = this.dtx / FAR;
    this.open(Math.min(1, gameProgress));
    if (gameProgress > 1) this.laugh();
  }

  private open(share: number): void {
    for (const [index, feather] of this.feathers.entries())
      feather.angle = this.featherOriginAngles[index] * share;
  }

  private laugh(): void {
    this.gameRight(1);
    this.roleDragon.play('yes_01', 1);
    this.scheduleOnce(() => {
      this.getComponent(ClipPlayer)?.play();
      this.playLikeAnimSound();
    }, 1);
  }
}

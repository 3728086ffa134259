import { swipeOf } from '../../component/gesture';
import { LevelRules } from '../../component/level-base';
import { component, type Figure, type Node, type Touch } from '../../engine';

/** Two say that they are Santa. A beard has to be tugged twice, or pulled once for good. */
@component('kvorm_qev_level-392')
export class Level_392 extends LevelRules {
  bgNode!: Node;
  leftChest!: Node;
  rightChest!: Node;
  leftGirlSp!: Figure;
  rightGirlSp!: Figure;

  /** Tugs at the right beard. */
  private times = 0;
  /** Who is still busy with the last tug. */
  private readonly isShake = [0, 0];

  override start(): void {
    for (const place of [this.bgNode, ...this.places(0), ...this.places(1)])
      place.on('start', this.tug, this);
    for (const place of this.places(1)) place.on('move', this.pull, this);
    for (const [index, figure] of [this.leftGirlSp, this.rightGirlSp].entries())
      figure.onComplete = (name) => {
        if (name === 'dd') this.isShake[index] = 0;
        if (name === 'diaoluo') this.gameBase.gameRight(1);
      };
  }

  /** Where a finger finds one of them: at his beard, and anywhere else on him. */
  private places(side: number): Node[] {
    return side
      ? [this.rightChest, this.rightGirlSp.node.children[0]]
      : [this.leftChest, this.leftGirlSp.node.children[0]];
  }

  private tug(touch: Touch): void {
    const { currentTarget: place, touches } = touch;
    if (touches.length > 1 || !this.gameBase.isGame) return;
    if (place === this.bgNode) {
      this.wrongAt(touch);
      return;
    }
    const side = Number(this.places(1).includes(place));
    if (this.isShake[side]) return;
    this.isShake[side] = 1;
    this.times += side;
    const figure = side ? this.rightGirlSp : this.leftGirlSp;
    if (side && this.times === 2) {
      this.comeOff();
      return;
    }
    figure.setAnimation(0, 'dd', false);
    figure.addAnimation(0, 'daiji', true);
  }

  private pull(touch: Touch): void {
    if (this.times === 1 && !this.isWin && swipeOf(touch)) this.comeOff();
  }

  private comeOff(): void {
    this.isWin = true;
    this.isShake[1] = 1;
    this.rightGirlSp.setAnimation(0, 'diaoluo', false);
  }
}

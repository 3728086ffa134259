import { CounterLevel } from '../../component/counter';
import { takeAway } from '../../component/take-away';
import { component, type Node } from '../../engine';

/** The box has to be so far from its place. */
const FAR = 100;

/** Five soldiers are easily counted. Who guesses how many are under the box doesn't count. */
@component('kvorm_qev_level-469')
export class Level_469 extends CounterLevel {
  /** The box over some of them, and its place. */
  gaizi!: Node;
  gaizi0!: Node;

  protected readonly answer = 7;
  protected override readonly pause = 0.7;
  /** The box is off. */
  private isPair = false;

  protected override get counts(): boolean {
    return this.isPair;
  }

  override start(): void {
    super.start();
    takeAway(this.gaizi, this, {
      from: this.gaizi0,
      far: FAR,
      onFar: () => {
        this.isPair = true;
      },
    });
  }
}

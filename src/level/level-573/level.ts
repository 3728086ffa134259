import { makeDraggable } from '../../component/gesture';
import { TypedAnswer } from '../../component/number-pad';
import { component, type Node } from '../../engine';

/** Seconds until a wrong number goes. */
const WIPED_AFTER = 1;

/** He sits on the number. He sleeps on wherever he is let go. */
@component('kvorm_qev_level-573')
export class Level_573 extends TypedAnswer {
  m1!: Node;

  override onLoad(): void {
    makeDraggable(this.m1, this);
  }

  protected override refuse(): void {
    this.gameBase.showWrong(this.node, 0.2);
    this.scheduleOnce(() => {
      this.countLabel.string = '0';
    }, WIPED_AFTER);
  }
}

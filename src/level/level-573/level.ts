import { glide, makeDraggable } from '../../component/gesture';
import { TypedAnswer } from '../../component/number-pad';
import { component, type Node } from '../../engine';

/** Seconds until a wrong number goes. */
const WIPED_AFTER = 1;

/** He sits on the number. He can be moved to another seat. */
@component('kvorm_qev_level-573')
export class Level_573 extends TypedAnswer {
  m1!: Node;
  /** All but his own. */
  seats: Node[] = [];

  override onLoad(): void {
    const { m1: sleeper, seats } = this;
    const { y } = sleeper;
    const away = (seat: Node) => Math.abs(seat.x - sleeper.x);
    // Wherever he is let go, he sleeps on in the nearest seat.
    const onDrop = () => {
      const [{ x }] = [...seats].sort((one, other) => away(one) - away(other));
      glide(sleeper, { x, y }, 0.2, 'quadOut');
    };
    makeDraggable(sleeper, this, { onDrop });
  }

  protected override refuse(): void {
    this.gameBase.showWrong(this.countLabel.node, 0.2);
    this.scheduleOnce(() => {
      this.countLabel.string = '0';
    }, WIPED_AFTER);
  }
}

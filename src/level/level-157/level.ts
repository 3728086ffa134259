import { swipeOf } from '../../component/gesture';
import { SelfContained } from '../../component/self-contained';
import { audio, component, distance, type Figure, type Node, type Sound, type Touch } from '../../engine';

/** Seconds until the second costume falls, and until all of it is over. */
const [SECOND, OVER] = [2.3, 3.5];

/** A sheep with a zip. One pull, and there stands a wolf; and he has a zip, too. */
@component('kvorm_qev_level-157')
export class Level_157 extends SelfContained {
  girlNode!: Node;
  womanBodyDragonBones!: Figure;
  sinkingSound!: Sound;

  /** A pull has to be longer than this, in units. */
  minLength = 50;

  override onLoad(): void {
    this.girlNode.on('start', this.onClickSound, this);
    this.girlNode.on('lift', this.letGo, this);
  }

  private letGo(touch: Touch): void {
    if (this.isWin) return;
    const isLong = distance(touch.startLocation, touch.location) > this.minLength;
    if (isLong && swipeOf(touch) === 'down') this.sink();
  }

  private sink(): void {
    audio.playEffect(this.sinkingSound);
    this.scheduleOnce(() => audio.playEffect(this.sinkingSound), SECOND);
    this.womanBodyDragonBones.play('down_up', 1);
    this.solve({ start: OVER, solved: 0.2, finished: 2 });
  }
}

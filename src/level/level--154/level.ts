import { SelfContained } from '../../component/self-contained';
import { component, type Node, to, tween } from '../../engine';
import { BottleBall } from './bottle-ball';

/** Large and small balls have to go into a jar, and its lid has to close. Large ones first: small ones find a gap. */
@component('kvorm_qev_level--154')
export class LevelBottle extends SelfContained {
  lid!: Node;
  /** Where the lid lies once it is on. */
  rim!: Node;

  override onLoad(): void {
    const game = this.get(BottleBall);
    game.gameRight = () => this.gameRight();
    game.gameError = () => this.slip();
  }

  private gameRight(): void {
    const { x, y } = this.rim;
    tween(this.lid, to(0.3, { x, y: y + 90, angle: 0 }, 'quadOut'), to(0.25, { y }, 'backOut'));
    this.solve({ start: 0.2, solved: 0.7, finished: 1 }, true);
  }
}

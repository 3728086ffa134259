import { LevelRules } from '../../component/level-base';
import { component, length, type Node, type Sprite, type Touch, to, tween } from '../../engine';

/** How much of the full turn shows at first, and when the rainbow is long enough. */
const [FIRST, ENOUGH] = [0.05, 0.37];
/** How much more shows for each unit that a finger goes. */
const PULL = 0.001;
/** How far the head turns on that way, in degrees. */
const TURN = 110;
/** How the dove leans at first, in degrees, and how much of the turn it doesn't make itself. */
const [CLIMB, LEVELLED] = [-33, 0.7];

/** How much shows once its end is down behind the hill, and where the dove lands before it, in degrees. */
const [GROUNDED, LANDED] = [0.52, 148];

/** The end of a rainbow peeps out of a cloud. Somebody has to pull. */
@component('kvorm_qev_level-450')
export class Level_450 extends LevelRules {
  touchNode!: Node;
  imgRainbow!: Sprite;
  /** Turns round the rainbow's middle with whoever holds its end. */
  head!: Node;

  private shown = FIRST;

  override onLoad(): void {
    this.touchNode.on('start', () => this.gameBase.playClickSoundInterval(), this);
    this.touchNode.on('move', this.pull, this);
  }

  private pull({ delta }: Touch): void {
    this.shown += length(delta) * PULL;
    if (this.shown > ENOUGH) this.finish();
    this.imgRainbow.fillRange = this.shown;
    this.head.angle = (TURN * (this.shown - FIRST)) / (ENOUGH - FIRST);
    // The dove climbs at first, and flies level at the end.
    this.head.children[0].angle = CLIMB - this.head.angle * LEVELLED;
    this.gameBase.playClickSoundInterval();
  }

  private finish(): void {
    this.touchNode.offOwner(this);
    this.isWin = true;
    tween(this.imgRainbow, to(0.5, { fillRange: GROUNDED }, 'sineOut'));
    tween(this.head, to(0.5, { angle: LANDED }, 'sineOut'));
    tween(this.head.children[0], to(0.5, { angle: -LANDED }, 'sineOut'));
    this.scheduleOnce(() => {
      this.gameBase.playRightStarSound();
      this.gameBase.gameRight(1);
    }, 0.2);
  }
}

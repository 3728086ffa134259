import { swipeOf } from '../../component/gesture';
import { GameState, isMultiTouch, SelfContained } from '../../component/self-contained';
import { call, component, type Node, stopAll, type Touch, to, tween } from '../../engine';

/** Where the door is open, and how far it goes up to there. */
const [OPEN, WAY] = [526.307, 602];
const FASTER = 100;
/** So often the spanners ring, a tenth of a second apart. */
const RINGS = 31;
const RISING = 2;

/** A garage door that is heavy, and goes up faster the more often it is pushed. */
@component('kvorm_qev_level-96')
export class Level_96 extends SelfContained {
  curtaintNode!: Node;
  /** What rises from the two behind it. */
  heartDragonBones!: Node;

  speed = 60.2;

  override start(): void {
    this.curtaintNode.on('lift', this.push, this);
  }

  private push(touch: Touch): void {
    if (isMultiTouch(touch) || this.gameState === GameState.Solved) return;
    this.onClickSound();
    if (swipeOf(touch) !== 'up') return;
    const door = this.curtaintNode;
    if (this.gameState === RISING) {
      stopAll(door);
      this.speed += FASTER;
    }
    this.gameState = RISING;
    this.isWin = true;
    tween(
      door,
      to(WAY / this.speed, { y: OPEN }),
      call(() => this.opened()),
    );
  }

  private opened(): void {
    this.heartDragonBones.active = true;
    for (let ring = 0; ring < RINGS; ring++) this.scheduleOnce(() => this.onClickSound(), ring / 10);
    this.solve({ start: 0.5, solved: 0.2, finished: 2 }, true);
  }
}

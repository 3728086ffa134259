import { LevelRules } from '../../component/level-base';
import { component, type Node, type Point, type Touch } from '../../engine';

/** How far the sun can go to the left. */
const DAWN = -293.57;
/** So far from its start the sun has shown which flower follows it. */
const SHOWN = 50;
/** Here nobody has any doubts left. */
const DUSK = 220;
/** How far the flower leans towards a sun at its start, in degrees. */
const LEAN = 20;

/** Two flowers look alike, but only a real one turns with the sun. */
@component('kvorm_qev_level-427')
export class Level_427 extends LevelRules {
  sunNode!: Node;
  /** Turns with the sun. */
  flowerNode!: Node;
  /** The answer. */
  flower1Node!: Node;
  bgNode: Node[] = [];

  sunStartPos!: Point;
  /** The way on which the flower follows. */
  sunChangeRange = 0;
  isCanClick = false;

  override start(): void {
    const { sunNode } = this;
    this.sunStartPos = sunNode.position;
    this.sunChangeRange = Math.abs(2 * sunNode.x);
    sunNode.on('start', () => this.gameBase.onClickSound(), this);
    sunNode.on('move', this.moveSun, this);
    this.flower1Node.on('start', this.choose, this);
    this.watchBackground(this.bgNode);
  }

  override update(): void {
    const { x } = this.sunNode;
    const { x: start } = this.sunStartPos;
    if (this.isWin || x < start || x > -start) return;
    this.flowerNode.angle = LEAN - (2 * LEAN * (x - start)) / this.sunChangeRange;
  }

  private moveSun({ delta }: Touch): void {
    if (this.isWin) return;
    const { sunNode } = this;
    if (sunNode.x + delta.x >= DAWN) sunNode.x += delta.x;
    if (sunNode.x - this.sunStartPos.x >= SHOWN) this.isCanClick = true;
    if (sunNode.x >= DUSK) this.gameBase.gameRight();
  }

  /** Whoever hasn't seen it turn has only guessed. */
  private choose(touch: Touch): void {
    if (this.isCanClick) this.gameBase.gameRight();
    else this.wrongAt(touch);
  }
}

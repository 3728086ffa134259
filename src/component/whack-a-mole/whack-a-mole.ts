import {
  add,
  audio,
  Component,
  component,
  type Node,
  normalized,
  type Point,
  randomOf,
  type Sound,
  scaled,
  stopAll,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';
import { takeBy } from '../gesture';

/** Down in the hole. */
const BELOW = -126;
/** How far a pupil looks to the side. */
const LOOK = 5;

/** A mole that comes out of one of three holes, and onlookers who follow it with their eyes. */
@component('WhackAMole')
export class WhackAMole extends Component {
  /** The pupils. */
  eyes: Node[] = [];
  /** The window over the present hole; its first child is the mole. */
  itemMask!: Node;
  holes: Node[] = [];
  /** The mole jumps by itself. */
  isAutoChange = false;
  /** Seconds between two such jumps. */
  autoChangeInterval = 0.8;
  changeHoleSound: Sound | null = null;

  isGame = true;
  holeIndex = 0;
  /** Holes that the mole can't come out of. */
  ruleOut: Record<number, boolean> = {};
  counter = 0;
  itemY = 0;
  eyesOriginPos: Point[] = [];
  indexPool: number[] = [];

  onTouchItemStartCallBack: (touch: Touch) => void = () => {};
  onTouchItemEndCallBack: (touch: Touch) => void = () => {};

  private get mole(): Node {
    return this.itemMask.children[0];
  }

  override onLoad(): void {
    const { mole } = this;
    this.eyesOriginPos = this.eyes.map((eye) => eye.position);
    this.itemY = mole.y;
    const whenPlaying = (hear: (touch: Touch) => void) => (touch: Touch) => void (this.isGame && hear(touch));
    // Its helmet is the mole as well.
    takeBy(mole, mole.children);
    // Whoever touches the mole touches its hole, too.
    mole.passThrough = true;
    mole.on(
      'start',
      whenPlaying((touch) => this.onTouchItemStartCallBack(touch)),
      this,
    );
    mole.on(
      'lift',
      whenPlaying((touch) => this.onTouchItemEndCallBack(touch)),
      this,
    );
  }

  override start(): void {
    this.look();
  }

  override update(dt: number): void {
    if (!this.isAutoChange) return;
    this.counter += dt;
    if (this.counter > this.autoChangeInterval && this.isGame) this.showItemRand();
  }

  showItem(index: number): void {
    const { mole, itemMask } = this;
    this.holeIndex = index;
    stopAll(mole);
    itemMask.x = this.holes[index].x;
    mole.y = BELOW;
    tween(mole, to(0.1, { y: this.itemY }));
    audio.playEffect(this.changeHoleSound);
    this.look();
  }

  /** To another hole that is open. Without one the mole stays. */
  showItemRand(): void {
    this.counter = 0;
    this.indexPool = [0, 1, 2].filter((index) => !this.ruleOut[index] && index !== this.holeIndex);
    if (this.indexPool.length > 0) this.showItem(randomOf(this.indexPool));
  }

  private look(): void {
    for (const [index, eye] of this.eyes.entries()) {
      const rest = this.eyesOriginPos[index];
      const way = normalized(subtract(this.itemMask.worldPosition, eye.parent!.toWorld(rest)));
      stopAll(eye);
      tween(eye, to(0.2, add(rest, scaled(way, LOOK))));
    }
  }
}

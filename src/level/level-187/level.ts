import { LevelBase } from '../../component/level-base';
import {
  by,
  ClipPlayer,
  component,
  length,
  type Node,
  parallel,
  subtract,
  type Touch,
  to,
  tween,
} from '../../engine';

/** The fingers have to part by more than this, and so many times more upwards than sideways. */
const [FURTHER, STEEPER] = [50, 2];
/** How a half flies off: first it comes loose, then it tumbles away to its side. */
const [LOOSE, AWAY] = [50, { x: 100, y: 200 }];
/** How much of the shadow goes with each doll. */
const SLIMMER = 0.26;
/** Seconds until what was hidden comes out. */
const REVEAL = 1;

/** Three dolls, one inside the other. It takes two fingers to pull the halves apart. */
@component('kvorm_qev_level-187')
export class Level_187 extends LevelBase {
  /** The dolls, outermost first; each has a "top" and a "bottom". */
  items: Node[] = [];
  loveDragon: Node[] = [];
  /** On the table, as wide as what stands there. */
  shadow!: Node;

  /** So many dolls are open. */
  private stateIndex = 0;
  /** The least that the two fingers have been apart: it counts for all three dolls. */
  private startDistance = Number.POSITIVE_INFINITY;

  override start(): void {
    this.hear(this.items[0]);
  }

  private hear(doll: Node): void {
    doll.on('start', this.onTouchStart, this);
    doll.on('move', this.pull, this);
  }

  private pull({ touches, currentTarget: doll }: Touch): void {
    if (touches.length < 2) return;
    const way = subtract(touches[0].location, touches[1].location);
    this.startDistance = Math.min(this.startDistance, length(way));
    const isSteep = Math.abs(way.y) > STEEPER * Math.abs(way.x);
    if (isSteep && length(way) - FURTHER > this.startDistance) this.open(doll);
  }

  private open(doll: Node): void {
    doll.offOwner(this);
    flyOff(doll.child('top')!, 1);
    flyOff(doll.child('bottom')!, -1);
    this.stateIndex++;
    tween(this.shadow, to(0.4, { scale: 1 - SLIMMER * this.stateIndex }));
    if (this.stateIndex < this.items.length) this.hear(this.items[this.stateIndex]);
    else this.reveal();
  }

  private reveal(): void {
    this.gameRight(2.5);
    this.scheduleOnce(() => {
      this.getComponent(ClipPlayer)?.play();
      for (const love of this.loveDragon) love.active = true;
      this.playLikeAnimSound();
    }, REVEAL);
  }
}

/** Up and to the right, or down and to the left. */
function flyOff(half: Node, side: 1 | -1): void {
  const tumble = parallel<Node>(
    by(0.5, { x: side * AWAY.x, y: side * AWAY.y, angle: side * -720 }),
    to(0.5, { opacity: 0, scale: 0 }),
  );
  tween(half, by(0.2, { y: side * LOOSE }), tumble);
}

import {
  audio,
  call,
  contains,
  delay,
  instantiate,
  intersection,
  type Node,
  type Sound,
  to,
  tween,
} from '../../engine';
import { raise } from '../outcome';
import { SelfContained } from '../self-contained';

/** Seconds between two looks at what lies on what. */
const BEAT = 0.4;
/** This much of the smaller picture has to be covered. */
const COVERED = 2 / 3;
/** A picture that fades pairs with nothing any more. */
const VISIBLE = 200;

/** Pictures that belong together in pairs. Laid on each other they vanish in stars; elsewhere they stay. */
export abstract class PairingLevel extends SelfContained {
  /** The stars of a match: a template that removes its copies itself. */
  star!: Node;
  starAudio: Sound | null = null;

  /** Seconds since the last look. */
  time1 = 0;
  /** Pairs that have been found. */
  private found = 0;

  protected abstract get pairs(): readonly (readonly [Node, Node])[];
  /** Seconds in which a pair fades, and until it is gone. */
  protected readonly times = { fade: 0.2, wait: 0.1 };
  /** Degrees by which the stars are turned. */
  protected readonly starAngle: number = 0;

  override start(): void {
    for (const thing of this.pairs.flat()) {
      // It is taken by what one sees of it, hats included.
      const [seen = thing] = thing.children;
      thing.touchParts.outline = (point) => contains(seen.worldBox(), point);
      thing.on('start', () => raise(thing), this);
    }
  }

  override update(dt: number): void {
    this.time1 += dt;
    if (this.time1 <= BEAT) return;
    this.time1 = 0;
    for (const [index, [a, b]] of this.pairs.entries()) if (this.isMatch(a, b)) this.match(a, b, index);
  }

  private isMatch(a: Node, b: Node): boolean {
    if (a.opacity <= VISIBLE || b.opacity <= VISIBLE) return false;
    const [first, second] = [a.worldBox(), b.worldBox()];
    const common = intersection(first, second);
    if (!common) return false;
    const smaller = Math.min(first.width * first.height, second.width * second.height);
    return common.width * common.height > smaller * COVERED;
  }

  /** A pair has been found. */
  protected match(a: Node, b: Node, _index: number): void {
    const { fade, wait } = this.times;
    this.found++;
    this.isWin = this.found === this.pairs.length;
    tween(a, to(fade, { opacity: 0 }));
    const leave = call(() => {
      this.checkSolved();
      a.active = false;
      b.active = false;
    });
    tween(b, to(fade, { opacity: 0 }), delay(wait), leave);
    const stars = this.node.add(instantiate(this.star));
    stars.put({ ...a.position, angle: this.starAngle, active: true });
    audio.playEffect(this.starAudio);
  }

  private checkSolved(): void {
    if (this.pairs.flat().every(({ opacity }) => opacity === 0))
      this.solve({ start: 0.5, solved: 0.2, finished: 1 }, true);
  }
}

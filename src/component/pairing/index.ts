import {
  audio,
  call,
  contains,
  delay,
  instantiate,
  intersection,
  type Node,
  type Sound,
  type Touch,
  to,
  tween,
} from '../../engine';
import { thud } from '../../sound';
import { ActionUtils } from '../action-utils';
import { Homes, isTap } from '../gesture';
import { raise } from '../outcome';
import { SelfContained } from '../self-contained';

/** Seconds between two looks at what lies on what. */
const BEAT = 0.4;
/** Seconds in which one goes home: less than a beat. */
const HOMEWARDS = 0.3;
/** This much of the smaller picture has to be covered. */
const COVERED = 2 / 3;
/** A picture that fades pairs with nothing any more. */
const VISIBLE = 200;

/** Pictures that belong together in pairs. Laid on each other they vanish in stars; laid on another, they go home. */
export abstract class PairingLevel extends SelfContained {
  /** The stars of a match: a template that removes its copies itself. */
  star!: Node;
  starAudio: Sound | null = null;

  /** Seconds since the last look. */
  time1 = 0;
  /** Pairs that have been found, by their places in the list. */
  private readonly found = new Set<number>();
  /** Where everything lay at first. */
  private homes!: Homes;

  protected abstract get pairs(): readonly (readonly [Node, Node])[];
  /** Who stands by, and has no use for a single one. */
  protected get bystanders(): readonly Node[] {
    return [];
  }
  /** Seconds in which a pair fades, and until it is gone. */
  protected readonly times = { fade: 0.2, wait: 0.1 };
  /** Degrees by which the stars are turned. */
  protected readonly starAngle: number = 0;

  override start(): void {
    this.homes = new Homes(this.pairs.flat());
    for (const [a, b] of this.pairs) {
      for (const thing of [a, b]) {
        // It is taken by what one sees of it, hats included.
        const [seen = thing] = thing.children;
        thing.touchParts.outline = (point) => contains(seen.worldBox(), point);
        thing.on('start', () => raise(thing), this);
        thing.on('lift', (touch) => this.compare(thing, thing === a ? b : a, touch), this);
      }
    }
  }

  /** Whoever is laid on somebody else's partner, or on a bystander, hides it: it shakes, and they go home. */
  private compare(thing: Node, partner: Node, touch: Touch): void {
    if (this.isWin) return;
    const others = this.pairs
      .flat()
      .filter((other) => other !== thing && other.opacity > VISIBLE && other.activeInHierarchy);
    // A finger that brings one to the other is meant so, however much lies free.
    if (!isTap(touch) && others.includes(partner) && partner.touchParts.outline?.(touch.location)) {
      this.meet(this.pairs.findIndex((pair) => pair.includes(thing)));
      return;
    }
    const under = others.filter((other) => other.holds(thing.worldPosition));
    under.push(...this.bystanders.filter((other) => other.activeInHierarchy && other.overlaps(thing)));
    if (under.length === 0 || under.includes(partner)) return;
    audio.playEffect(thud);
    tween(under[0], ActionUtils.shackAction(0.4, 9));
    this.homes.send(thing, HOMEWARDS);
    // Whom it passes on its way, it doesn't meet.
    this.time1 = 0;
  }

  override update(dt: number): void {
    this.time1 += dt;
    if (this.time1 <= BEAT) return;
    this.time1 = 0;
    for (const [index, [a, b]] of this.pairs.entries()) if (this.isMatch(a, b)) this.meet(index);
  }

  private meet(index: number): void {
    if (this.found.has(index)) return;
    this.found.add(index);
    this.match(...this.pairs[index], index);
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
    this.isWin = this.found.size === this.pairs.length;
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

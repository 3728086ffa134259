import { changes } from './changes';
import { clock, timers } from './clock';
import { colourNumber, mixed } from './colour';
import type { Component } from './component';
import { type Easing, eased } from './easing';
import { failed } from './errors';
import type { Point } from './geometry';
import type { Node } from './node';
import { stillness } from './stillness';

/** What a tween works on and what it may do to its own run. */
interface Run {
  target: any;
  tween: Tween;
}

/** A step in progress. `advance` takes seconds and returns what is left over at the end, or -1 while it goes on. */
interface Running {
  advance(seconds: number): number;
}

const GOES_ON = -1;

/** A description of motion for targets of a kind. It starts with `tween`, any number of times. */
export interface Step<in T = object> {
  begin(run: Run): Running;
  /** Takes no time, or begins with a step that takes none. */
  isInstant: boolean;
  readonly '~for'?: (target: T) => void;
}

/** What a step that takes time does in one run. Classes here, as browsers run their methods much faster than closures. */
class Timed implements Running {
  private passed = 0;

  constructor(
    private readonly seconds: number,
    private readonly easing: Easing,
    private readonly at: (share: number) => void,
  ) {}

  advance(time: number): number {
    const { seconds } = this;
    this.passed += time;
    const isDone = !(seconds > 0) || this.passed >= seconds - 1e-6;
    this.at(isDone ? 1 : eased(this.easing, this.passed / seconds));
    return isDone ? Math.max(0, this.passed - Math.max(0, seconds)) : GOES_ON;
  }
}

/** A step that takes time: `at` hears the eased share of the way, exactly 1 at the end. */
const timed = (seconds: number, easing: Easing, prepare: (run: Run) => (share: number) => void): Step => ({
  isInstant: !(seconds > 0),
  begin: (run) => new Timed(seconds, easing, prepare(run)),
});

function instant(act: (run: Run) => void): Step<any> {
  return {
    isInstant: true,
    begin: (run) => ({
      advance(time) {
        clock.late = time;
        act(run);
        clock.late = 0;
        return time;
      },
    }),
  };
}

type Values = Record<string, any>;

/** What moves most is written by name, which costs the browser a third of a field that is named by a variable. */
const writers: Record<string, (target: Values, value: number) => void> = {
  x: (target, value) => void (target.x = value),
  y: (target, value) => void (target.y = value),
};

/** Writes one field's way from its present value to another. */
function wayTo(target: Values, key: string, end: any): (share: number) => void {
  if (typeof end === 'number') {
    const start = target[key] as number;
    const write = writers[key];
    if (write) return (share) => write(target, share === 1 ? end : start + (end - start) * share);
    return (share) => {
      target[key] = share === 1 ? end : start + (end - start) * share;
    };
  }
  const [from, into] = [colourNumber(target[key]), colourNumber(end)];
  return (share) => {
    target[key] = mixed(from, into, share);
  };
}

/** Adds to one field, beside whatever else moves it; ends exactly at start + change when nothing did. */
function wayBy(target: Values, key: string, change: number): (share: number) => void {
  let start = target[key] as number;
  let before = start;
  let shareBefore = 0;
  return (share) => {
    if (target[key] !== before) start = target[key] - change * shareBefore;
    target[key] = start + change * share;
    before = target[key];
    shareBefore = share;
  };
}

const ways = (values: Values, way: (key: string) => (share: number) => void) => {
  const all = Object.keys(values).map(way);
  return (share: number) => {
    for (const move of all) move(share);
  };
};

/** To absolute values, from those at the moment when this step begins: `to(0.3, { x: 10, opacity: 0 })`. */
export function to<V extends object>(seconds: number, values: V, easing: Easing = 'linear'): Step<V> {
  return timed(seconds, easing, ({ target }) =>
    ways(values, (key) => wayTo(target, key, (values as Values)[key])),
  );
}

/** By a difference, which combines with drags and other tweens. */
export function by<V extends object>(seconds: number, values: V, easing: Easing = 'linear'): Step<V> {
  return timed(seconds, easing, ({ target }) =>
    ways(values, (key) => wayBy(target, key, (values as Values)[key])),
  );
}

/** Values at once. */
export const set = <V extends object>(values: V): Step<V> =>
  instant(({ target }) => Object.assign(target, values));

export const delay = (seconds: number): Step => timed(seconds, 'linear', () => () => {});

export const call = (act: () => void): Step => instant(() => act());

/** Hears the eased share of the way each step: for what no field tells. */
export const during = (seconds: number, act: (share: number) => void, easing: Easing = 'linear'): Step =>
  timed(seconds, easing, () => act);

export const show = (): Step<Node> => instant(({ target }) => void (target.active = true));
export const hide = (): Step<Node> => instant(({ target }) => void (target.active = false));

/** Destroys the node; the steps without time behind this one still run. */
export const remove = (): Step<Node> =>
  instant(({ target, tween }) => {
    tween.outlivesTarget = true;
    target.destroy();
  });

class Sequence implements Running {
  private index = 0;
  private current: Running | null = null;

  constructor(
    private readonly steps: readonly Step<any>[],
    private readonly run: Run,
  ) {}

  advance(time: number): number {
    let left = time;
    while (this.index < this.steps.length) {
      this.current ??= this.steps[this.index].begin(this.run);
      left = this.current.advance(left);
      if (left === GOES_ON || this.run.tween.isOver) return GOES_ON;
      this.current = null;
      this.index++;
    }
    return left;
  }
}

export const sequence = <T = object>(...steps: Step<T>[]): Step<T> => ({
  isInstant: steps[0]?.isInstant ?? true,
  begin: (run) => new Sequence(steps, run),
});

/** Side by side; ends with the longest. */
export function parallel<T = object>(...steps: Step<T>[]): Step<T> {
  return {
    isInstant: steps.every((step) => step.isInstant),
    begin(run) {
      let branches = steps.map((step) => step.begin(run));
      let least = Number.POSITIVE_INFINITY;
      return {
        advance(time) {
          if (branches.length === 0) return time;
          // A branch that ended in an earlier step leaves nothing over in this one.
          least = Number.POSITIVE_INFINITY;
          branches = branches.filter((branch) => {
            if (run.tween.isOver) return true;
            const left = branch.advance(time);
            if (left !== GOES_ON) least = Math.min(least, left);
            return left === GOES_ON;
          });
          return branches.length > 0 ? GOES_ON : least;
        },
      };
    },
  };
}

class Rounds implements Running {
  private done = 0;
  private current: Running | null = null;

  constructor(
    private readonly times: number,
    private readonly round: Step<any>,
    private readonly run: Run,
  ) {}

  advance(time: number): number {
    let left = time;
    while (this.done < this.times) {
      const before = left;
      this.current ??= this.round.begin(this.run);
      left = this.current.advance(left);
      if (left === GOES_ON || this.run.tween.isOver) return GOES_ON;
      this.current = null;
      this.done++;
      // An endless round that takes no time runs once a step.
      if (this.times === Number.POSITIVE_INFINITY && left === before) return GOES_ON;
    }
    return left;
  }
}

export function repeat<T = object>(times: number, ...steps: Step<T>[]): Step<T> {
  const round = sequence(...steps);
  return { isInstant: times < 1 || round.isInstant, begin: (run) => new Rounds(times, round, run) };
}

export const forever = <T = object>(...steps: Step<T>[]): Step<T> =>
  repeat(Number.POSITIVE_INFINITY, ...steps);

type Place = { x: number; y: number };

/** Along a straight line by a difference, in some hops of a height. */
export function jumpBy(seconds: number, difference: Point, height: number, hops = 1): Step<Place> {
  return timed(seconds, 'linear', ({ target }) => {
    const across = wayBy(target, 'x', difference.x);
    let risen = 0;
    return (share) => {
      across(share);
      const along = (share * hops) % 1;
      const rise = difference.y * share + (share === 1 ? 0 : height * 4 * along * (1 - along));
      target.y += rise - risen;
      risen = rise;
    };
  });
}

/** To a point, in some hops of a height. */
export function jumpTo(seconds: number, end: Point, height: number, hops = 1): Step<Place> {
  return timed(seconds, 'linear', ({ target }) => {
    const start = { x: target.x, y: target.y };
    return (share) => {
      const along = (share * hops) % 1;
      target.x = share === 1 ? end.x : start.x + (end.x - start.x) * share;
      target.y = share === 1 ? end.y : start.y + (end.y - start.y) * share + height * 4 * along * (1 - along);
    };
  });
}

/** Along a curve with two control points. */
export function bezierTo(
  seconds: number,
  first: Point,
  second: Point,
  end: Point,
  easing: Easing = 'linear',
): Step<Place> {
  return timed(seconds, easing, ({ target }) => {
    const start = { x: target.x, y: target.y };
    const at = (key: 'x' | 'y', t: number) =>
      (1 - t) ** 3 * start[key] +
      3 * (1 - t) ** 2 * t * first[key] +
      3 * (1 - t) * t * t * second[key] +
      t ** 3 * end[key];
    return (share) => {
      target.x = share === 1 ? end.x : at('x', share);
      target.y = share === 1 ? end.y : at('y', share);
    };
  });
}

/** Off and on again, some times; ends visible. */
export function blink(seconds: number, times: number): Step<Node> {
  return timed(seconds, 'linear', ({ target }) => {
    const full = target.opacity || 255;
    return (share) => {
      target.opacity = share === 1 || (share * times) % 1 >= 0.5 ? full : 0;
    };
  });
}

/** Multiplies the scale: 1.15 and then 1 / 1.15 returns. */
export function scaleBy(seconds: number, factor: number, easing: Easing = 'linear'): Step<Node> {
  return timed(seconds, easing, ({ target }) => {
    const across = wayBy(target, 'scaleX', target.scaleX * (factor - 1));
    const up = wayBy(target, 'scaleY', target.scaleY * (factor - 1));
    return (share) => {
      across(share);
      up(share);
    };
  });
}

/** Turns to an angle in clockwise degrees, the shorter way. */
export function rotateTo(seconds: number, clockwise: number, easing: Easing = 'linear'): Step<Node> {
  return timed(seconds, easing, ({ target }) => {
    const difference = ((((-clockwise - target.angle) % 360) + 540) % 360) - 180;
    return wayTo(target, 'angle', target.angle + difference);
  });
}

export type TweenEnd = 'done' | 'stopped' | 'destroyed';

/** A motion in progress. */
export class Tween {
  isOver = false;
  /** Waits where it is, to go on later. */
  isHeld = false;
  outlivesTarget = false;
  countsFrom = clock.step + 1;
  /** Time taken over from the callback that started it. */
  ahead = 0;
  private readonly running: Running;
  private end: TweenEnd | null = null;
  private hearEnd: ((end: TweenEnd) => void) | null = null;

  constructor(
    readonly target: object,
    readonly owner: Node | Component,
    step: Step<any>,
  ) {
    this.running = step.begin({ target, tween: this });
    if (!step.isInstant && clock.late > 0) this.ahead = clock.late;
  }

  /** Leaves all values as they are; no later call of it runs. */
  stop(): void {
    this.finish('stopped');
  }

  /** Tells how it ended; never rejects. */
  get ended(): Promise<TweenEnd> {
    return new Promise((resolve) => {
      if (this.end) resolve(this.end);
      const hearBefore = this.hearEnd;
      this.hearEnd = (end) => {
        hearBefore?.(end);
        resolve(end);
      };
    });
  }

  finish(end: TweenEnd): void {
    if (this.isOver) return;
    this.isOver = true;
    this.end = end;
    this.hearEnd?.(end);
  }

  advance(seconds: number): void {
    const isAlive = this.owner.isValid;
    const left = this.running.advance(seconds);
    if (left !== GOES_ON) this.finish('done');
    else if (!isAlive || !this.owner.isValid) this.finish('destroyed');
  }
}

let running: Tween[] = [];

const nodeOf = (owner: Node | Component): Node | null =>
  'components' in owner ? owner : (owner.node ?? null);

/** Hidden nodes go on moving; those outside the scene stand still. The scene itself is always active. */
function isInScene(owner: Node | Component): boolean {
  let node = nodeOf(owner);
  while (node && !node.activeInHierarchy && node.parent) node = node.parent;
  return !node || node.activeInHierarchy || !node.isValid;
}

export const tweens = {
  get count(): number {
    return running.length;
  },

  start(tween: Tween): void {
    if (!tween.owner.isValid) tween.finish('destroyed');
    else running.push(tween);
    changes.count++;
  },

  advance(seconds: number): void {
    // The list grows while it is walked: what a call starts joins in with the time it takes over.
    for (let index = 0; index < running.length; index++) {
      const tween = running[index];
      if (tween.isOver || tween.isHeld || !isInScene(tween.owner) || stillness.holds(nodeOf(tween.owner)))
        continue;
      const share = (tween.countsFrom <= clock.step ? seconds : 0) + tween.ahead;
      tween.ahead = 0;
      if (share <= 0) continue;
      try {
        tween.advance(share);
      } catch (error) {
        failed(error, 'tween', tween.owner);
      }
    }
    running = running.filter((tween) => !tween.isOver);
    timers.callDue();
  },

  /** Ends what moves a node or its components, as the node has died. */
  dropDead(node: Node): void {
    for (const tween of running) {
      if (nodeOf(tween.owner) === node && !tween.outlivesTarget) tween.finish('destroyed');
    }
  },

  clear(): void {
    for (const tween of running) tween.finish('stopped');
    running = [];
  },
};

/** Starts a motion of a node or of a component's fields. */
export function tween<T extends Node | Component>(target: T, ...steps: Step<T>[]): Tween {
  return start(target, target, steps);
}

/** Starts a motion of a plain object's fields, on behalf of a node or component: it ends with that. */
export function tweenFor<T extends object>(owner: Node | Component, target: T, ...steps: Step<T>[]): Tween {
  return start(owner, target, steps);
}

function start(owner: Node | Component, target: object, steps: Step<any>[]): Tween {
  const started = new Tween(target, owner, sequence(...steps));
  tweens.start(started);
  return started;
}

/** Stops every motion of this very target, whoever started it; values stay as they are. */
export function stopAll(target: Node | Component): void {
  for (const tween of running) if (tween.target === target) tween.stop();
}

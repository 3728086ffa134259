import { after } from './clock';
import { add, type Point, scaled, subtract } from './geometry';
import { Node } from './node';
import type { Picture } from './picture';
import type { NodeValues } from './prefab';
import { screen } from './screen';
import { touch } from './touch';

/** Where a finger goes: a node by its name or path, a spot on one, or a point from the middle of the level. */
export type Place = string | Node | Point | { on: string; x?: number; y?: number };

/** One thing that a player does. */
export type Move = (hands: Hands) => Promise<void>;

/** The middle of a node's own rectangle, in the world. */
export function middleOf(node: Node): Point {
  const { x, y, width, height } = node.rectangle;
  return node.toWorld({ x: x + width / 2, y: y + height / 2 });
}

/** From where a level is now its answer doesn't lead to the win any more: only a restart does. */
export class DeadEnd extends Error {}

/** Begins an answer that leads to the win only as long as this holds: from then on it takes a restart. */
export const provided =
  (holds: (level: Node) => boolean, otherwise: string): Move =>
  async ({ root }) => {
    if (!holds(root)) throw new DeadEnd(otherwise);
  };

/** Fingers on a scene, moved by code. They touch through the same way as a player's. */
export class Hands {
  protected readonly fingers = new Map<number, Point>();

  constructor(readonly root: Node) {}

  get isTouching(): boolean {
    return this.fingers.size > 0;
  }

  /** A node below the root, by its name or by a path of names. */
  find(name: string): Node {
    const node = this.seek(name);
    if (!node) throw new Error(`There is no node "${name}" in "${this.root.name}".`);
    return node;
  }

  protected seek(name: string): Node | null {
    const [first, ...rest] = name.split('/');
    const found = named(this.root, first);
    return (rest.length > 0 ? found?.find(rest.join('/')) : found) ?? null;
  }

  /** Where a finger would be: no finger leaves the screen. */
  at(place: Place): Point {
    const { x, y } = this.wanted(place);
    return { x: Math.min(screen.width, Math.max(0, x)), y: Math.min(screen.height, Math.max(0, y)) };
  }

  protected wanted(place: Place): Point {
    if (typeof place === 'string') return middleOf(this.find(place));
    if (place instanceof Node) return middleOf(place);
    if ('on' in place) return add(middleOf(this.find(place.on)), { x: place.x ?? 0, y: place.y ?? 0 });
    return this.root.toWorld(place);
  }

  async down(place: Place, finger = 0): Promise<void> {
    const point = this.at(place);
    this.checkReach(place, point);
    this.fingers.set(finger, point);
    touch.input('start', finger, point);
    await this.wait(0);
  }

  async move(place: Place, finger = 0): Promise<void> {
    const point = this.at(place);
    this.fingers.set(finger, point);
    touch.input('move', finger, point);
    await this.wait(0);
  }

  async up(finger = 0): Promise<void> {
    touch.input('end', finger, this.fingers.get(finger) ?? { x: 0, y: 0 });
    this.fingers.delete(finger);
    await this.wait(0);
  }

  /** Down at the first of some places, along the others, and up at the last one. */
  async stroke(places: readonly Place[], seconds: number): Promise<void> {
    const points = places.map((place) => this.root.toLocal(this.at(place)));
    await this.down(typeof places[0] === 'string' ? places[0] : points[0]);
    const steps = Math.max(2, Math.round((seconds * 60) / Math.max(1, points.length - 1)));
    for (let index = 1; index < points.length; index++) {
      const [from, into] = [points[index - 1], points[index]];
      for (let step = 1; step <= steps; step++) {
        const share = step / steps;
        await this.move({ x: from.x + (into.x - from.x) * share, y: from.y + (into.y - from.y) * share });
      }
    }
    await this.up();
  }

  /** A stroke that wipes a picture off, or lays it free: at the finger, or so far from it. */
  wipe(_picture: Node, places: readonly Place[], seconds: number, _tip?: Point): Promise<void> {
    return this.stroke(places, seconds);
  }

  /** A quick stroke by a distance. */
  swipe(from: Place, way: Point, seconds: number): Promise<void> {
    const start = this.root.toLocal(this.at(from));
    return this.stroke([from, add(start, way)], seconds);
  }

  /** Passes play time; 0 is one step. */
  wait(seconds: number): Promise<void> {
    return new Promise((resolve) => void after(seconds, resolve));
  }

  /** Waits until something holds. */
  async until(holds: () => boolean, most = 60): Promise<void> {
    for (let passed = 0; !holds(); passed += 1 / 60) {
      if (passed > most) throw new Error(`Waited ${most} s in vain: ${holds}`);
      await this.wait(0);
    }
  }

  /**
   * What a touch changes besides what it holds, and into what it brings that. In play the rules see to it; a picture has
   * to be told.
   */
  async changes(_thing: Node, _values: NodeValues, _into?: Node): Promise<void> {}
  /** The same for what a touch writes on a label. */
  writes(_label: Node, _text: string): void {}
  /** And for the picture that it brings to light. */
  shows(_name: string, _picture: Picture): void {}

  /** A named node that something covers or hides is out of a player's reach, too. */
  protected checkReach(place: Place, point: Point): void {
    const node = typeof place === 'string' ? this.find(place) : place instanceof Node ? place : null;
    if (!node) return;
    const taker = touch.takerAt(point);
    if (taker && (taker.isInside(node) || node.isInside(taker))) return;
    throw new Error(
      `"${node.path}" can't be touched: ${taker ? `"${taker.path}" lies in front` : 'nothing listens'}.`,
    );
  }
}

function named(root: Node, name: string): Node | null {
  let level: readonly Node[] = [root];
  while (level.length > 0) {
    const found = level.find((node) => node.name === name);
    if (found) return found;
    level = level.flatMap((node) => node.children);
  }
  return null;
}

// ---- Moves: what an answer is made of -------------------------------------------------------------------

/** Touches and lets go. */
export const tap =
  (place: Place, times = 1): Move =>
  async (hands) => {
    for (let time = 0; time < times; time++) {
      await hands.down(place);
      await hands.wait(0.05);
      await hands.up();
      await hands.wait(0.1);
    }
  };

/** Touches, holds and lets go. */
export const hold =
  (place: Place, seconds: number): Move =>
  async (hands) => {
    await hands.down(place);
    await hands.wait(seconds);
    await hands.up();
  };

/** Along some places, from the first to the last, and lets go there. */
export const stroke =
  (places: readonly Place[], seconds = 0.4): Move =>
  (hands) =>
    hands.stroke(places, seconds);

/** Takes a thing from one place to another. */
export const drag = (from: Place, into: Place, seconds = 0.4): Move => stroke([from, into], seconds);

/** A quick stroke by a distance. */
export const swipe =
  (from: Place, way: Point, seconds = 0.15): Move =>
  (hands) =>
    hands.swipe(from, way, seconds);

/** To and fro over a node's whole rectangle; with a tool, the tool is held and moved over it. */
export const rub =
  (place: string, tool: string = place, gap = 40): Move =>
  async (hands) => {
    const node = hands.find(place);
    const { x, y, width, height } = node.rectangle;
    const points: Place[] = [tool];
    for (let up = 0; up <= height; up += gap) {
      const ends = [x, x + width].map((side) => hands.root.toLocal(node.toWorld({ x: side, y: y + up })));
      points.push(...((up / gap) % 2 === 0 ? ends : ends.reverse()));
    }
    await hands.wipe(node, points, points.length * 0.12);
  };

/** The same along a way of its own, with a tool whose tip is so far from the finger. */
export const wipe =
  (place: string, way: readonly Place[], seconds: number, tip: Point): Move =>
  (hands) =>
    hands.wipe(hands.find(place), way, seconds, tip);

/** Two hands at once, each from one place to another. */
export const both =
  (ways: readonly [one: readonly [Place, Place], other: readonly [Place, Place]], seconds = 0.4): Move =>
  async (hands) => {
    const points = ways.map((way) => way.map((place) => hands.root.toLocal(hands.at(place))));
    for (const [finger, [from]] of ways.entries()) await hands.down(from, finger);
    const steps = Math.max(2, Math.round(seconds * 60));
    for (let step = 1; step <= steps; step++) {
      for (const [finger, [from, into]] of points.entries())
        await hands.move(add(from, scaled(subtract(into, from), step / steps)), finger);
    }
    for (const finger of ways.keys()) await hands.up(finger);
  };

/** Two fingers on a place, the second one above or beside the first, move apart by as much as `way` says. */
export const spread =
  (place: Place, way: Point, seconds = 0.4): Move =>
  (hands) => {
    const middle = hands.root.toLocal(hands.at(place));
    const at = (share: number) => add(middle, scaled(way, share));
    return both(
      [
        [at(-0.15), at(-0.65)],
        [at(0.15), at(0.65)],
      ],
      seconds,
    )(hands);
  };

export const wait =
  (seconds: number): Move =>
  (hands) =>
    hands.wait(seconds);

/** Does some moves, one after the other. */
export async function perform(hands: Hands, moves: readonly Move[]): Promise<void> {
  for (const move of moves) await move(hands);
}

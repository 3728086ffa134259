import { clock } from './clock';
import { distance, type Point } from './geometry';
import type { Node } from './node';
import { screen } from './screen';
import type { TouchKind } from './touch';

/** What a finger does, as the screen tells it. */
export interface FingerInput {
  id: number;
  kind: TouchKind;
  point: Point;
}

interface Finger {
  id: number;
  start: Point;
  at: number;
  /** Lies on nothing that could be taken. */
  isOnGround: boolean;
  /** Lies at the side of the screen, where a hand holds the phone, whatever reaches there. */
  isAtRim: boolean;
  hasMoved: boolean;
  /** How far it has been from its start. */
  way: number;
}

/** A finger that has moved less than this still lies where it came down, in units. */
const STILL = 20;
/** What is as large as this is no thing but the ground on which things lie. */
const GROUND = { width: 600, height: 300 };
/** So near to a side of the screen a finger may belong to the hand that holds the phone, in units. */
const RIM = 40;
/** A finger that has lain on the ground or at the rim for so long, in seconds, may only hold the phone. */
const RESTED = 0.2;
/** Thumbs that tap by turns overlap by less than this, in seconds. */
const OVERLAP = 0.25;

let playground: Node | null = null;
let isForSeveral = false;
let player: Finger | null = null;
/** Those that count for nothing, the latest first. */
let others: Finger[] = [];

/**
 * In a playground one finger plays at a time, the one that began, unless it is for several. Others may lie anywhere, also
 * on the same thing: they count for nothing, and nobody hears of them. A finger that only rests on the ground or at the
 * rim gives way to one that does something.
 */
export const turns = {
  /** Where this holds, until another place takes over. Who was busy in the old one has no part in the new one. */
  useIn(node: Node | null, severalFingers = false): void {
    playground = node;
    isForSeveral = severalFingers;
    player = null;
    others = [];
  },

  /** Whether several fingers play. */
  get areForSeveral(): boolean {
    return isForSeveral;
  },

  /** Ends the rule if it still holds for a node. */
  leave(node: Node): void {
    if (playground === node) turns.useIn(null);
  },

  /** The playground of a finger that touches a node, or nothing: bars and windows round it have their own fingers. */
  placeOf(taker: Node | null): Node | null {
    if (!playground?.activeInHierarchy) return null;
    return !taker || taker.isInside(playground) || playground.isInside(taker) ? playground : null;
  },

  /** What the nodes hear of an input. `taker` is asked for the node that a new finger would touch. */
  letThrough(input: FingerInput, takerAt: (point: Point) => Node | null): FingerInput[] {
    const { id, kind, point } = input;
    const waiting = others.find((other) => other.id === id);
    if (kind === 'move') return waiting ? stirred(waiting, input) : moved(input);
    others = others.filter((other) => other !== waiting);
    if (kind !== 'start') return player?.id === id ? [input, ...next()] : [input];
    const taker = takerAt(point);
    return turns.placeOf(taker) && !isForSeveral ? began(input, isGround(taker)) : [input];
  },
};

function isGround(taker: Node | null): boolean {
  if (!taker || !playground || playground.isInside(taker)) return true;
  const { width, height } = taker.ownBox();
  return width >= GROUND.width && height >= GROUND.height;
}

const isResting = ({ isOnGround, hasMoved }: Finger): boolean => isOnGround && !hasMoved;
/** One that has begun to move, however slowly, plays. On the ground at the rim it has rested from its first moment. */
const hasRested = ({ isOnGround, isAtRim, hasMoved, way, at }: Finger): boolean =>
  !hasMoved &&
  way < STILL / 2 &&
  (isOnGround || isAtRim) &&
  ((isOnGround && isAtRim) || clock.time - at > RESTED);

/** Whether a finger has hardly moved: it taps. */
export const isStill = (start: Point, now: Point): boolean => distance(start, now) < STILL;

/** Whether a finger lies still at a side of the screen, as a thumb does that holds the phone. */
export const holdsPhone = ({ start, location = start }: { start: Point; location?: Point }): boolean =>
  Math.min(start.x, screen.width - start.x) < RIM && isStill(start, location);

function began(input: FingerInput, isOnGround: boolean): FingerInput[] {
  const { id, point: start } = input;
  const isAtRim = holdsPhone({ start });
  const finger = { id, start, at: clock.time, isOnGround, isAtRim, hasMoved: false, way: 0 };
  // Among those that rest the first one stays.
  const givesWay = !player || (hasRested(player) && !hasRested(finger)) || (!isOnGround && isResting(player));
  if (givesWay || player?.id === id) return take(finger);
  others.unshift(finger);
  return [];
}

function moved(input: FingerInput): FingerInput[] {
  if (player?.id === input.id) {
    player.way = Math.max(player.way, distance(player.start, input.point));
    player.hasMoved ||= !isStill(player.start, input.point);
  }
  return [input];
}

/** A finger that has lain still may begin to play by moving, as long as no other does. */
function stirred(finger: Finger, input: FingerInput): FingerInput[] {
  if (finger.hasMoved || isStill(finger.start, input.point)) return [];
  finger.hasMoved = true;
  if (player && !hasRested(player)) return [];
  return [...take(finger), input];
}

/** Gives the turn to a finger; the one that has rested until now hears that it is out. */
function take(finger: Finger): FingerInput[] {
  const before = player;
  others = others.filter((other) => other !== finger);
  player = finger;
  const start: FingerInput = { id: finger.id, kind: 'start', point: finger.start };
  if (!before || before.id === finger.id) return [start];
  others.unshift(before);
  return [{ id: before.id, kind: 'cancel', point: before.start }, start];
}

/** After a finger's end: a thumb that came down on a thing a moment ago has its turn now. */
function next(): FingerInput[] {
  player = null;
  const eager = others.find(
    ({ isOnGround, hasMoved, at }) => !isOnGround && !hasMoved && clock.time - at < OVERLAP,
  );
  return eager ? take(eager) : [];
}

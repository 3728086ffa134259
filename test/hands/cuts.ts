import type { Picture } from '../../src/engine';
import { isPainted } from '../../src/engine/painted';

/** A side is looked at in so many units' steps, just within the frame and just beyond it. */
const [STEP, WITHIN, BEYOND] = [2, 1, 1.5];
/** A shorter cut goes unseen, in units. */
const SHORT = 12;
/** So much of a side is painted where it is meant to be straight, as that of a wall or a photo. */
const STRAIGHT = 0.85;

export type Side = 'top' | 'bottom' | 'left' | 'right';
/** A straight end of something that is drawn on beyond the frame, as shares of that side. */
export interface Cut {
  side: Side;
  from: number;
  to: number;
}

const known = new WeakMap<Picture, Cut[]>();

/** Where a picture ends in a straight line, since its drawing is larger than its frame. */
export function cutsOf(picture: Picture): Cut[] {
  if (!known.has(picture)) known.set(picture, look(picture));
  return known.get(picture)!;
}

function look(picture: Picture): Cut[] {
  const { width, height } = picture;
  /** Each side with its length, and the point on it that is so far along and so far out. */
  const sides = [
    ['top', width, (along: number, out: number) => ({ x: along, y: -out })],
    ['bottom', width, (along: number, out: number) => ({ x: along, y: height + out })],
    ['left', height, (along: number, out: number) => ({ x: -out, y: along })],
    ['right', height, (along: number, out: number) => ({ x: width + out, y: along })],
  ] as const;
  return sides.flatMap(([side, length, at]) => {
    const places = Array.from({ length: Math.ceil(length / STEP) + 1 }, (_, index) => index * STEP);
    const within = places.filter((along) => isPainted(picture, at(along, -WITHIN)));
    if (within.length > STRAIGHT * places.length) return [];
    const cuts: Cut[] = [];
    let begun = 0;
    for (const along of places) {
      if (along < length && within.includes(along) && isPainted(picture, at(along, BEYOND))) continue;
      if (along - begun >= SHORT) cuts.push({ side, from: begun / length, to: along / length });
      begun = along + STEP;
    }
    return cuts;
  });
}

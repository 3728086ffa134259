import {
  add,
  type Move,
  type Node,
  type Point,
  PolygonCollider,
  provided,
  scaled,
  stroke,
  subtract,
} from '../../engine';
import { lineCutPolygon, signedArea } from '../../engine/polygons';
import { SplitGame } from './split-game';
import type { Cut } from './split-picture';

type Outline = readonly Point[];

/** From the middle of the food to each end of a cut, and how many directions there are. */
const [FAR, DIRECTIONS] = [320, 36];

/** Cuts through the middle of the food in all directions, from the left or from above. */
export const cutsThrough = (middle: Point): Cut[] =>
  Array.from({ length: DIRECTIONS }, (_, index) => {
    const angle = Math.PI * (1 - index / DIRECTIONS);
    const way = scaled({ x: Math.cos(angle), y: Math.sin(angle) }, FAR);
    return [add(middle, way), subtract(middle, way)];
  });

const cutBy = ([from, into]: Cut, pieces: readonly Outline[]): Outline[] =>
  pieces.flatMap((piece) => {
    const parts = lineCutPolygon(from, into, piece);
    return parts.length > 0 ? parts : [piece];
  });

/** How far the shares stay within their bounds; below 0 somebody complains. */
function roomOf(pieces: readonly Outline[], [least, greatest]: readonly number[]): number {
  const areas = pieces.map((piece) => Math.abs(signedArea(piece)));
  const whole = areas.reduce((sum, area) => sum + area);
  return Math.min(...areas.map((area) => Math.min(area / whole - least, greatest - area / whole)));
}

/** Of some cuts the one that ends fairest, after the player's own or after the first of them. */
function lastOf(cuts: readonly Cut[], level: Node): { cut: Cut; room: number } {
  const { node, lineNum, winRange } = level.get(SplitGame);
  const pieces = node.getComponentsInChildren(PolygonCollider).map(({ points }) => points);
  const cutOnce = lineNum === 0 ? cutBy(cuts[0], pieces) : pieces;
  return cuts
    .map((cut) => ({ cut, room: roomOf(cutBy(cut, cutOnce), winRange) }))
    .reduce((best, other) => (other.room > best.room ? other : best));
}

/** The first of some cuts, and the one that ends fairest with it. Whoever has cut already goes on from there. */
export const fairCuts = (cuts: readonly Cut[]): Move[] => [
  provided((level) => lastOf(cuts, level).room >= 0, 'A crooked cut stays.'),
  async (hands) => {
    if (hands.root.get(SplitGame).lineNum === 0) await stroke(cuts[0], 0.3)(hands);
  },
  (hands) => stroke(lastOf(cuts, hands.root).cut, 0.3)(hands),
];

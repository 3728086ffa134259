import { type NodeData, node, type Picture, type Point, picture, Sprite, use } from '../../engine';
import { drawn, inside, placed } from '../../look';
import { FloatEffect } from '../float-effect';
import { PicturePuzzleItem } from './item';

/** The outline of a piece: its corners in the picture's units, from the upper left, y down. */
export type Outline = readonly Point[];

const isSame = (a: Point, b: Point): boolean => Math.hypot(a.x - b.x, a.y - b.y) < 0.5;

/** Two pieces are neighbours when they share a side: two corners at least. */
const areNeighbours = (one: Outline, other: Outline): boolean =>
  one.filter((corner) => other.some((its) => isSame(corner, its))).length >= 2;

const bounds = (outline: Outline) => {
  const [xs, ys] = [outline.map(({ x }) => x), outline.map(({ y }) => y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
};

/** One piece of a picture, no larger than its outline. */
function cut(frame: Picture, outline: Outline, name: string): Picture {
  const { left, top, width, height } = bounds(outline);
  const corners = outline.map(({ x, y }) => `${(x - left).toFixed(1)},${(y - top).toFixed(1)}`);
  const whole = placed(frame, frame.width / 2 - left, frame.height / 2 - top);
  return drawn(name, width, height, inside(name, `<polygon points="${corners.join(' ')}"/>`, whole));
}

/**
 * A picture in pieces, each found at its place of `found`. In the whole picture they stand round the parent's
 * point (0, 0). The pieces are named `part0`, `part1` and so on.
 */
export function pieces(
  name: string,
  frame: Picture,
  outlines: readonly Outline[],
  found: readonly Point[],
  place: { x?: number; y?: number } = {},
): NodeData {
  const parts = outlines.map((outline, index) => {
    const { left, top, width, height } = bounds(outline);
    const home = { x: left + width / 2 - frame.width / 2, y: frame.height / 2 - top - height / 2 };
    const at = { x: found[index].x - home.x, y: found[index].y - home.y };
    const shown = picture('sprite', cut(frame, outline, `${frame.name}${index}`), {
      ...at,
      with: [use(FloatEffect)],
    });
    const linkTags = outlines.flatMap((other, tag) =>
      tag !== index && areNeighbours(outline, other) ? [tag] : [],
    );
    const item = use(PicturePuzzleItem, { index, sprite: shown.get(Sprite), linkTags });
    return node(`part${index}`, { ...home, with: [item] }, [shown]);
  });
  return node(name, place, parts);
}

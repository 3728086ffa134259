import {
  clip,
  type NodeData,
  node,
  type Picture,
  type Point,
  picture,
  playing,
  type Sprite,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, colours, drawn, faded, flattened, inside, placed, shade, star } from '../../look';
import { level } from '../level';
import { SIDE } from './cuts';
import { Jigsaw } from './jigsaw';

const MIDDLE = { x: 0, y: -80 };

/** The edge of a piece is drawn inwards, so that pieces meet without a gap. */
const piecePicture = (
  name: string,
  whole: Picture,
  outline: readonly Point[],
  corner: Point,
  size: Point,
): Picture => {
  const path = `M${outline.map(({ x, y }) => `${x - corner.x} ${y - corner.y}`).join('L')}Z`;
  return drawn(
    name,
    size.x,
    size.y,
    inside(
      name,
      `<path d="${path}"/>`,
      placed(whole, SIDE / 2 - corner.x, SIDE / 2 - corner.y, SIDE) +
        `<path d="${path}" fill="none" stroke="#ffffff" stroke-width="9" stroke-linejoin="round"/>`,
    ),
  );
};

interface Puzzle {
  words: LevelWords;
  ground: NodeData<Sprite>;
  /** The picture, drawn round its middle on a square of 430. */
  scene: readonly NodeData[];
  cut: readonly (readonly Point[])[];
  rNum?: number;
}

/** A picture in seven pieces. */
export function jigsaw({ words, ground, scene, cut, rNum = 290 }: Puzzle) {
  const whole = flattened('whole', SIDE, SIDE, ...scene);
  const pieces = cut.map((outline, index) => {
    const [xs, ys] = [outline.map(({ x }) => x), outline.map(({ y }) => y)];
    const corner = { x: Math.min(...xs), y: Math.min(...ys) };
    const size = { x: Math.max(...xs) - corner.x, y: Math.max(...ys) - corner.y };
    return picture(`piece${index}`, piecePicture(`piece${index}`, whole, outline, corner, size), {
      x: corner.x + size.x / 2 - SIDE / 2,
      y: SIDE / 2 - corner.y - size.y / 2,
    });
  });
  const board = drawn(
    'board',
    SIDE + 60,
    SIDE + 60,
    box(0, 8, SIDE + 60, SIDE + 52, shade(colours.wood), 26),
    box(0, 0, SIDE + 60, SIDE + 52, colours.wood, 26),
    box(26, 24, SIDE + 8, SIDE + 8, '#f6efe2', 8),
    // A trace of the picture, as on the lid of the box.
    faded(0.2, placed(whole, SIDE / 2 + 30, SIDE / 2 + 28, SIDE)),
  );
  const m2 = node('pieces', {}, pieces);
  // When all is in its place, the seams close and a star appears.
  const closing = clip('close', 0.5, {
    whole: { opacity: { 0: 0, 0.5: 255 } },
    shine: { scale: { 0: 0, 0.35: [1, 'backOut'] } },
  });
  const shine = node('star', { active: false, zIndex: 20, with: [playing(closing)] }, [
    picture('whole', whole),
    picture('shine', star, { y: SIDE / 2 + 24, width: 110 }),
  ]);
  return level({
    words,
    scene: [ground, node('table', MIDDLE, [picture('board', board), m2, shine])],
    mark: { x: 0, y: -430 },
    rules: [Jigsaw, { m2, star: shine, rNum }],
  });
}

import type { Point } from '../../engine';

/** The picture's side. */
export const SIDE = 430;

type Outline = readonly Point[];

const fromQuarters = (text: string): Outline =>
  text.split(' ').map((corner) => ({ x: (Number(corner[0]) * SIDE) / 4, y: (Number(corner[1]) * SIDE) / 4 }));

/** The seven boards of an old game, by their corners in quarters of the side. */
export const tangram: readonly Outline[] = [
  '00 40 22',
  '00 22 04',
  '24 44 42',
  '04 13 33 24',
  '13 22 33',
  '22 31 42 33',
  '31 40 42',
].map(fromQuarters);

/** Cuts the picture like broken glass: each spot, in hundredths of the side, gets what is nearest to it. */
export function shards(...spots: readonly (readonly [x: number, y: number])[]): readonly Outline[] {
  const seeds = spots.map(([x, y]) => ({ x: (x * SIDE) / 100, y: (y * SIDE) / 100 }));
  const whole = [
    { x: 0, y: 0 },
    { x: SIDE, y: 0 },
    { x: SIDE, y: SIDE },
    { x: 0, y: SIDE },
  ];
  return seeds.map((seed) =>
    seeds.reduce<Outline>((area, other) => (other === seed ? area : nearer(area, seed, other)), whole),
  );
}

/** The part of an area that lies nearer to one spot than to another. */
function nearer(area: Outline, seed: Point, other: Point): Outline {
  const middle = { x: (seed.x + other.x) / 2, y: (seed.y + other.y) / 2 };
  const beyond = ({ x, y }: Point) =>
    (x - middle.x) * (other.x - seed.x) + (y - middle.y) * (other.y - seed.y);
  return area.flatMap((from, index) => {
    const into = area[(index + 1) % area.length];
    const [a, b] = [beyond(from), beyond(into)];
    const kept = a <= 0 ? [from] : [];
    if (a <= 0 === b <= 0) return kept;
    const share = a / (a - b);
    return [...kept, { x: from.x + (into.x - from.x) * share, y: from.y + (into.y - from.y) * share }];
  });
}

import {
  drag,
  type Move,
  type Node,
  type NodeData,
  type NodeOptions,
  node,
  type Point,
  picture,
} from '../../engine';
import { circle, colours, drawn, gear, gearRadius, shade } from '../../look';

/**
 * Teeth of the three sizes. Where one size meshes, a smaller one plainly misses its neighbours and a larger one
 * has no room.
 */
export const Teeth = { Small: 6, Medium: 11, Large: 17 } as const;

const PAINTS: Record<number, string> = {
  [Teeth.Small]: colours.mint,
  [Teeth.Medium]: colours.cool,
  [Teeth.Large]: colours.purple,
};

const WAYS = { right: { x: 1, y: 0 }, up: { x: 0, y: 1 }, down: { x: 0, y: -1 } };

export interface Train {
  /** The driving gear: its teeth, and its place. */
  driving: { teeth: number } & Point;
  /** The gears that belong after it, each on a side of the one before; the last one is driven. */
  chain: readonly (readonly [side: keyof typeof WAYS, teeth: number])[];
  /** The teeth of the loose gears, from left to right. */
  loose: readonly number[];
  /** The height at which the loose gears lie. */
  shelf?: number;
}

/** What keeps two meshing gears apart. */
const reach = (one: number, other: number): number => gearRadius(one) + gearRadius(other);

/** How much smaller a gear's body is than the circle where its teeth meet others. */
const SLACK = 8;

/** What a wheel's body measures across. */
const bodyWidth = (teeth: number): number => 2 * (gearRadius(teeth) - SLACK);

export const teethOf = (gear: Node): number =>
  Object.values(Teeth).find((teeth) => bodyWidth(teeth) === gear.child(0)!.width)!;

function wheel(name: string, teeth: number, paint: string, options: NodeOptions<[]>): NodeData {
  const side = bodyWidth(teeth);
  return picture(name, gear(teeth, paint), options, [node('body', { width: side, height: side })]);
}

const axle = drawn(
  'axle',
  36,
  38,
  circle(18, 21, 17, 'rgba(0,0,0,.22)'),
  circle(18, 18, 17, shade(colours.grey)),
  circle(18, 17, 12, colours.grey),
  circle(15, 14, 4, colours.white),
);

/** Where the driving gear and those of the chain have their middles. */
export function placesOf({ driving, chain }: Train): Point[] {
  const places: Point[] = [driving];
  let teeth = driving.teeth;
  for (const [side, next] of chain) {
    const { x, y } = places[places.length - 1];
    const way = WAYS[side];
    places.push({ x: x + way.x * reach(teeth, next), y: y + way.y * reach(teeth, next) });
    teeth = next;
  }
  return places;
}

/** Places in a row, with the same gap between any two. */
function rowOf(loose: readonly number[], y: number): Point[] {
  const widths = loose.map((teeth) => 2 * gearRadius(teeth) + 26);
  const gap = (750 - widths.reduce((sum, width) => sum + width)) / (loose.length + 1);
  let edge = -375;
  return widths.map((width) => {
    const x = edge + gap + width / 2;
    edge += gap + width;
    return { x, y };
  });
}

/** The gears of a train and the axles between them; the loose ones lie on a shelf below. */
export function trainOf(train: Train) {
  const { driving, chain, loose, shelf = -490 } = train;
  const places = placesOf(train);
  const [, drivenTeeth] = chain[chain.length - 1];
  const slots = chain.slice(0, -1).map(([, teeth], index) => ({
    teeth,
    slot: picture(`${index + 1}slot`, axle, places[index + 1], [node('probe')]),
  }));
  // A gear takes the first axle that it is held over: a large one, which covers several, must find its own first.
  const inOrder = [...slots].sort((one, other) => other.teeth - one.teeth).map(({ slot }) => slot);
  const row = rowOf(loose, shelf);
  return {
    drivingGearNode: wheel('driving', driving.teeth, colours.go, places[0]),
    drivenGearNode: wheel('driven', drivenTeeth, colours.warm, places[places.length - 1]),
    containerRootNode: node('slots', {}, inOrder),
    gearRootNode: node(
      'gears',
      {},
      loose.map((teeth, index) => wheel(`${index}gear`, teeth, PAINTS[teeth], row[index])),
    ),
  };
}

/** Every gear onto its axle, from the driven end. To try first: any other gear beside the driving one. */
export function answerOf({ chain, loose }: Train): { solve: Move[]; tempting: Move[] } {
  const left = new Map(loose.entries());
  const solve = chain.slice(0, -1).map(([, teeth], slot) => {
    const [number] = [...left].find(([, its]) => its === teeth)!;
    left.delete(number);
    return drag(`${number}gear`, { on: `${slot + 1}slot` });
  });
  const wrong = loose.findIndex((teeth) => teeth !== chain[0][1]);
  return { solve: solve.reverse(), tempting: [drag(`${wrong}gear`, { on: '1slot' })] };
}

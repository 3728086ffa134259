import { label, type NodeData, node, type Picture, picture, type Sprite } from '../../engine';
import type { LevelWords } from '../../language/text';
import { colours, panel, slot, tile } from '../../look';
import { type LevelScene, level } from '../level';
import { Level_62 } from './rules';

/** Between the signs of a sum. */
const STEP = 130;
const TOP = 210;
const ROW = 140;

const sign = (text: string, x: number, y: number) =>
  label(text, text, { x, y, size: 76, color: colours.ink, style: { plain: true } });

/** Two pictures and what they make; nothing where the answer belongs. */
type Sum = readonly [first: Picture, second: Picture, result: string];

/** Sums on a sheet of paper, and where the answer of the last one belongs. */
export function sheetOf(sums: readonly Sum[]) {
  const rows = sums.flatMap(([first, second, result], index) => {
    const y = TOP - index * ROW;
    return [
      picture('first', first, { x: -2 * STEP, y, width: 112 }),
      sign('+', -STEP, y),
      picture('second', second, { x: 0, y, width: 112 }),
      sign('=', STEP, y),
      ...(result ? [sign(result, 2 * STEP, y)] : []),
    ];
  });
  const place = { x: 2 * STEP, y: TOP - (sums.length - 1) * ROW };
  return { nodes: [picture('sheet', panel(690, 460, colours.paper, 30), { y: 70 }), ...rows], place };
}

/** A number to drag, called `name`. */
export const numberTile = (
  name: string,
  text: string,
  index: number,
  count: number,
  { size = 120, ink = colours.ink as string } = {},
) =>
  picture(name, tile(size, colours.warm), { x: (index - (count - 1) / 2) * 160, y: -340 }, [
    label('number', text, { y: 6, size: 60, color: ink, style: { plain: true } }),
  ]);

interface SumSheet {
  words: LevelWords;
  ground: NodeData<Sprite>;
  sums: readonly Sum[];
  numbers: readonly string[];
  right: string;
}

export function sumSheet({ words, ground, sums, numbers, right }: SumSheet): LevelScene {
  const { nodes, place } = sheetOf(sums);
  // A number that lies half in the frame is meant for it.
  const containerNode = node('place', { ...place, width: 200, height: 180 }, [
    picture('frame', slot(126, 126)),
  ]);
  const doubtNode = sign('?', place.x, place.y);
  const itemRootNode = node(
    'numbers',
    {},
    numbers.map((number, index) =>
      numberTile(number === right ? 'rightItem' : number, number, index, numbers.length),
    ),
  );
  return level({
    words,
    scene: [ground, ...nodes, containerNode, doubtNode, itemRootNode],
    mark: { x: 0, y: -490 },
    rules: [Level_62, { itemRootNode, containerNode, doubtNode }],
  });
}

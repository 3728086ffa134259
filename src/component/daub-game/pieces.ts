import { type NodeData, type Picture, picture } from '../../engine';
import { at, drawn } from '../../look';
import { type Daub, ovalOutline, wiped } from '../daub';

/** Something on a picture that can be wiped away: its shapes, and the rectangle that they fill. */
interface Piece {
  at: readonly [x: number, y: number, width: number, height: number];
  shapes: string;
  /** It belongs to the picture, and has to stay. */
  stays?: boolean;
}

interface Retouched {
  name: string;
  width: number;
  height: number;
  /** What lies under all pieces. */
  ground: string;
  pieces: readonly Piece[];
  /** How much larger it is shown than drawn; the finger grows with it. */
  scale: number;
}

/** A picture on which some things have to be wiped away, and others not. All shapes are drawn in its own points. */
export function retouched({ name, width, height, ground, pieces, scale }: Retouched): {
  scene: NodeData[];
  daubs: NodeData<Daub>[];
  finalNode: NodeData;
  /** As it should be, and as it is. */
  clean: Picture;
  messy: Picture;
} {
  const daubs = pieces.map(({ at: [x, y, wide, high], shapes, stays }, index) =>
    wiped(
      `daub${index}${stays ? '_error' : ''}`,
      drawn(`piece${index}`, wide, high, at(-x, -y, shapes)),
      { x: (x + (wide - width) / 2) * scale, y: ((height - high) / 2 - y) * scale, scale },
      ovalOutline(wide / 2, high / 2, wide / 2, high / 2),
    ),
  );
  const staying = pieces.filter(({ stays }) => stays).map(({ shapes }) => shapes);
  const clean = drawn(name, width, height, ground, ...staying);
  const messy = drawn(`${name}-messy`, width, height, ground, ...pieces.map(({ shapes }) => shapes));
  const size = { width: width * scale, height: height * scale };
  const finalNode = picture('final', clean, { ...size, active: false });
  return {
    scene: [picture('ground', drawn(`${name}-ground`, width, height, ground), size), ...daubs, finalNode],
    daubs,
    finalNode,
    clean,
    messy,
  };
}

import bear from 'noto:teddy-bear';
import type { NodeData, Point } from '../../engine';
import {
  beach,
  box,
  circle,
  colours,
  kitchen,
  line,
  meadow,
  oval,
  placed,
  row,
  shade,
  shape,
  street,
  tint,
} from '../../look';

interface Unfinished {
  ground: () => NodeData;
  /** What is there already, and what somebody forgot: 460 units wide and high. */
  rest: string;
  part: string;
  /** A line along the missing part, from the picture's upper left corner. */
  line: readonly Point[];
  /** The pencil has to pass each of so many points of it. */
  every: number;
}

const points = (...places: [number, number][]): Point[] => places.map(([x, y]) => ({ x, y }));
const ring = (x: number, y: number, radius: number): Point[] =>
  Array.from({ length: 13 }, (_, index) => {
    const angle = (index * Math.PI) / 6;
    return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) };
  });

const canopy = 'M30 240A200 190 0 0 1 430 240Q380 205 330 240Q280 205 230 240Q180 205 130 240Q80 205 30 240Z';
const wheel = (x: number): string =>
  circle(x, 330, 88, colours.steel) +
  circle(x, 330, 72, '#eef3f5') +
  line(`M${x - 72} 330H${x + 72}M${x} 258V402M${x - 50} 280l100 100m0 -100l-100 100`, '#b6c2cb', 5) +
  circle(x, 330, 13, colours.steel);

export const drawings: Record<string, Unfinished> = {
  // An umbrella without a handle.
  '-128': {
    ground: () => meadow({ horizon: -160 }),
    rest:
      line('M230 30V60', colours.wood, 12) +
      shape(canopy, colours.red) +
      shape(
        'M230 50Q120 110 130 240Q180 205 230 240Q280 205 330 240Q340 110 230 50Z',
        tint(colours.red, 0.3),
      ),
    part: line('M230 226V400Q232 438 266 438Q300 438 300 402', colours.wood, 18),
    // To which side it is hooked doesn't matter.
    line: points([230, 240], [230, 320], [230, 405]),
    every: 1,
  },
  // A bicycle without a front wheel.
  '-129': {
    ground: () => street(),
    rest:
      wheel(110) +
      line('M110 330L190 190H320L230 330H110M190 190L230 330M350 330L308 140H350', colours.fresh, 16) +
      line('M176 152L190 190', colours.steel, 12) +
      box(140, 138, 74, 22, colours.steel, 11) +
      circle(230, 330, 20, colours.steel),
    part: wheel(350) + line('M350 330L320 190', colours.fresh, 16),
    line: ring(350, 330, 86),
    every: 3,
  },
  // A mug without a handle.
  '-130': {
    ground: () => kitchen(),
    rest:
      // Here it broke off.
      line('M314 190H338M314 322H338', shade(colours.cool), 32) +
      line('M150 96Q130 70 150 46M205 96Q185 70 205 46M260 96Q240 70 260 46', '#ffffff', 11) +
      box(90, 130, 230, 250, shade(colours.cool), 34) +
      box(90, 122, 230, 246, colours.cool, 34) +
      oval(205, 138, 115, 24, tint(colours.cool, 0.5)) +
      oval(205, 142, 98, 17, '#7a4a2e') +
      circle(205, 262, 44, colours.white),
    part: line('M314 190Q412 186 412 256Q412 326 314 322', shade(colours.cool), 32),
    line: points([318, 190], [390, 204], [412, 256], [390, 310], [318, 322]),
    every: 2,
  },
  // A house without a roof.
  '-131': {
    ground: () => beach(),
    rest:
      box(90, 220, 280, 210, '#ffe9b8', 6) +
      box(90, 220, 280, 16, shade('#ffe9b8')) +
      box(196, 310, 72, 120, colours.wood, 6) +
      circle(252, 374, 6, colours.yellow) +
      row(
        2,
        (i) =>
          box(112 + i * 178, 268, 60, 60, colours.white, 6) + box(119 + i * 178, 275, 46, 46, '#8fd3ff', 4),
      ),
    part:
      shape('M50 228L230 74L410 228Z', shade(colours.red)) +
      shape('M72 218L230 84L388 218Z', colours.red) +
      circle(230, 164, 24, colours.white) +
      circle(230, 164, 16, '#8fd3ff'),
    line: points([70, 225], [230, 85], [390, 225]),
    every: 1,
  },
  // A balloon that nobody holds.
  '-132': {
    ground: () => meadow({ horizon: -60 }),
    rest:
      placed(bear, 230, 380, 150) +
      oval(230, 98, 78, 90, colours.purple) +
      oval(202, 66, 15, 24, tint(colours.purple, 0.5)) +
      shape('M230 182L216 204H244Z', shade(colours.purple)),
    part: line('M230 202Q206 240 230 268Q250 292 236 324', '#fffdf8', 8),
    line: points([230, 198], [226, 260], [234, 322]),
    every: 1,
  },
};

/** Where the middle of the pictures lies, and half of what they measure. */
const [HEIGHT, HALF] = [-30, 230];
/** A point of a drawing in the scene. */
export const onStage = ({ x, y }: Point): Point => ({ x: x - HALF, y: HEIGHT + HALF - y });
export const STAGE = { y: HEIGHT, size: 2 * HALF };

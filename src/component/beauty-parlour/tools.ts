import { type NodeData, type Picture, picture } from '../../engine';
import { at, box, circle, drawn, line, oval, shade, shape, tint } from '../../look';

/** Tools stand on their tip: there they paint. */
const TIP = { anchorX: 0.24, anchorY: 0.2 };
/** Where they wait. */
const WAITING = { x: -30, y: -450 };

const WIDTH = 150;
const HEIGHT = 190;
/** Drawn upright around their tip, and leaning to the right. */
const leaning = (name: string, shapes: string): Picture =>
  drawn(name, WIDTH, HEIGHT, at(WIDTH * TIP.anchorX, HEIGHT * (1 - TIP.anchorY), shapes, 1, -145));

const handle = (from: number, colour: string): string =>
  box(-11, from, 22, 120 - from + 34, shade(colour), 10) + box(-11, from, 15, 120 - from + 34, colour, 8);

/** It covers what it paints, so it is held by its middle. */
export const puff = (colour: string): Picture =>
  drawn(
    'puff',
    150,
    150,
    circle(75, 79, 68, shade(colour)),
    circle(75, 72, 68, colour),
    oval(52, 44, 24, 14, tint(colour, 0.6)),
    shape('M22 74Q75 52 128 74L126 104Q75 82 24 104Z', shade(colour)),
    shape('M22 70Q75 48 128 70L126 98Q75 76 24 98Z', '#ffffff'),
  );

export const brushOf = (colour: string, size: number): Picture =>
  leaning(
    `brush${size}`,
    handle(58, '#5b4a6b') +
      box(-14, 44, 28, 28, '#e2b85a', 5) +
      shape(`M-13 48Q${-size} 22 ${-size * 0.7} 0Q0 -22 ${size * 0.7} 0Q${size} 22 13 48Z`, '#8a5f4b') +
      shape(
        `M${-size * 0.86} 14Q${-size * 0.9} 4 ${-size * 0.7} 0Q0 -22 ${size * 0.7} 0Q${size * 0.9} 4 ${size * 0.86} 14Z`,
        colour,
      ),
  );

export const lipstickOf = (colour: string): Picture =>
  leaning(
    'lipstick',
    box(-24, 78, 48, 74, '#3f3450', 8) +
      box(-20, 50, 40, 34, '#e2b85a', 4) +
      box(-13, 50, 8, 32, '#f7dc95') +
      shape('M-15 54V8Q-12 -8 15 -14V54Z', colour) +
      shape('M-15 8Q-12 -8 15 -14Q14 4 -15 8Z', tint(colour, 0.35)),
  );

/** A tool in its place; all but the first wait unseen. */
export const tool = (
  name: string,
  frame: Picture,
  isShown: boolean,
  parts: readonly NodeData[] = [],
): NodeData =>
  picture(
    name,
    frame,
    {
      ...(frame.width === frame.height ? {} : TIP),
      ...WAITING,
      active: isShown,
      opacity: isShown ? 255 : 0,
    },
    parts,
  );

/** A little machine with a rough bit that turns. */
export const polisher = (colour: string): Picture =>
  leaning(
    'polisher',
    box(-22, 52, 44, 100, shade(colour), 18) +
      box(-22, 52, 34, 100, colour, 17) +
      box(-13, 62, 8, 60, tint(colour, 0.6), 4) +
      circle(2, 92, 8, '#ff6f8f') +
      shape('M-13 54L-7 30H7L13 54Z', '#b9c4cf') +
      box(-8, -12, 16, 44, '#d9a441', 7) +
      line('M-7 -2L7 4M-7 8L7 14M-7 18L7 24', '#a87420', 4),
  );

const drops = drawn(
  'spray',
  110,
  90,
  ...[14, 36, 58, 80, 98].map((x, index) =>
    line(`M${x} ${8 + (index % 2) * 10}l-5 22M${x - 8} ${46 + (index % 2) * 10}l-5 22`, '#7cc9f2', 8),
  ),
);
/** Its first child is the water. */
export const shower = (colour: string): NodeData =>
  picture(
    'shower',
    leaning(
      'shower',
      box(-10, 62, 20, 92, shade(colour), 10) +
        box(-10, 62, 13, 92, colour, 7) +
        shape('M-46 44Q-40 78 0 80Q40 78 46 44Z', colour) +
        oval(0, 44, 46, 11, '#e8f3f8') +
        oval(0, 44, 34, 6, '#a9c4d2'),
    ),
    { ...TIP, ...WAITING, active: false, opacity: 0 },
    [picture('spray', drops, { active: false })],
  );

const bristles = leaning('bristles', shape('M-12 40L-15 2Q0 -18 15 2L12 40Z', '#ffffff'));

/** Its first child takes the colour of the polish; or there is a child for each of some colours. */
export const polishBrush = (tints: readonly string[] = []): NodeData =>
  picture(
    'polish-brush',
    leaning(
      'polish-brush',
      box(-22, 66, 44, 84, '#3f3450', 14) +
        box(-14, 74, 9, 66, '#6a5a80', 5) +
        box(-5, 36, 10, 36, '#d9cfe0'),
    ),
    { ...TIP, ...WAITING, active: false, opacity: 0 },
    tints.length
      ? tints.map((color, index) => picture(`bristles${index}`, bristles, { ...TIP, color, active: false }))
      : [picture('bristles', bristles, TIP)],
  );

/*
 * Draws the sketchbook, shut and open. The open one is built by a function, because its sketches
 * are made from scene nodes that the caller supplies.
 */
import type { NodeData } from '../../engine';
import { box, colours, drawn, flattened, line, placed, row, shade, shape, splat } from '../../look';

const COVER = '#2f8f8a';

/**
 * The rings are 22 units apart, so 12 of them from 30 reach down to 272.
 */
const spiral = (x: number, top: number, count: number) =>
  row(count, (i) => line(`M${x - 11} ${top + i * 22}H${x + 11}`, colours.grey, 7));

/** A book of sketches that has seen much use. */
export const shutBook = drawn(
  'shut-book',
  200,
  190,
  box(14, 16, 178, 172, 'rgba(0,0,0,.15)', 14),
  box(14, 12, 178, 166, colours.paper, 12),
  box(14, 4, 178, 166, shade(COVER), 12),
  box(14, 2, 178, 160, COVER, 12),
  placed(splat(colours.yellow), 92, 62, 74),
  placed(splat(colours.pink), 144, 108, 60, 40),
  placed(splat(colours.cool), 70, 122, 44, 80),
  spiral(16, 20, 7),
);

const [WIDTH, HEIGHT] = [560, 330];

/** The open book with a sketch on each page. */
export const openBook = (left: readonly NodeData[], right: readonly NodeData[]) => {
  // Flattens a whole scene into one 236 by 280 picture, which fits the 262 by 294 page with a
  // margin.
  const page = (name: string, scene: readonly NodeData[]) => flattened(name, 236, 280, ...scene);
  // Drawn around its own origin, so the translation below can set it at the lower right of the
  // right page.
  const scribble = line('M-30 0q12 -14 24 0t24 0t18 -4', colours.steel, 4);
  return drawn(
    'open-book',
    WIDTH,
    HEIGHT,
    box(6, 14, WIDTH - 12, HEIGHT - 18, 'rgba(0,0,0,.18)', 18),
    box(2, 4, WIDTH - 4, HEIGHT - 16, COVER, 18),
    box(16, 12, WIDTH / 2 - 18, HEIGHT - 36, '#fffdf4', 8),
    box(WIDTH / 2 + 2, 12, WIDTH / 2 - 18, HEIGHT - 36, '#fffdf4', 8),
    placed(page('sketch-left', left), 146, 160),
    placed(page('sketch-right', right), 414, 160),
    shape(`M${WIDTH / 2 - 22} 12H${WIDTH / 2 + 22}V${HEIGHT - 24}H${WIDTH / 2 - 22}Z`, 'rgba(120,90,50,.08)'),
    spiral(WIDTH / 2, 30, 12),
    `<g transform="translate(486 282)">${scribble}</g>`,
  );
};

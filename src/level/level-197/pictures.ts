/*
 * Draws the baker's stall as two separate pictures, the roof with its posts and the counter, so
 * that prefab.ts can put the baker between them in its list of children.
 */
import { box, colours, drawn, line, oval, row, shade, shape, tint } from '../../look';

/**
 * Read with (i + 1) % 2, so the seven scallops under the roof run from red to red: 0 gives red, 1
 * white, 6 red again.
 */
const STRIPES = [colours.white, colours.red];

/** The roof of a stall and its posts: the counter stands in front of the baker. */
export const awning = drawn(
  'awning',
  320,
  440,
  box(22, 60, 14, 376, shade(colours.wood), 4),
  box(284, 60, 14, 376, shade(colours.wood), 4),
  box(36, 70, 248, 250, 'rgba(90,50,30,.16)'),
  shape('M40 10H280L312 84H8Z', colours.red),
  row(3, (i) =>
    shape(`M${74 + i * 69} 10H${108 + i * 69}L${102 + i * 87 - i * 2} 84H${56 + i * 85}Z`, colours.white),
  ),
  row(7, (i) => shape(`M${8 + i * 43.4} 84h43.4v14a21.7 21.7 0 0 1 -43.4 0Z`, STRIPES[(i + 1) % 2])),
  row(7, (i) => line(`M${10 + i * 43.4} 85h39`, 'rgba(0,0,0,.1)', 5)),
);

export const counter = drawn(
  'counter',
  330,
  190,
  oval(165, 178, 160, 11, 'rgba(0,0,0,.13)'),
  box(16, 22, 298, 154, colours.wood, 10),
  row(5, (i) => box(30 + i * 56, 46, 46, 116, tint(colours.wood, 0.14), 6)),
  box(4, 4, 322, 32, tint(colours.warm, 0.2), 12),
  box(4, 26, 322, 12, colours.warm, 6),
);

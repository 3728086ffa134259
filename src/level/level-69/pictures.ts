/*
 * Draws what the calendar level cannot take from the picture set: a sandcastle and a calendar
 * sheet in a given colour. Both are put together from simple shapes, where later ones cover
 * earlier ones.
 */
import { at, box, circle, colours, drawn, line, row, shade, shape } from '../../look';

const SAND = '#efc877';

/**
 * The four battlements of the wall start at x 26, 50, 74 and 98, so the last ends at 114, flush
 * with the wall. The towers come after the wall and hide its corners; the nested rows give each
 * tower two battlements of its own.
 */
export const sandcastle = drawn(
  'sandcastle',
  140,
  130,
  shape('M4 126Q16 100 34 100H106Q126 100 136 126Z', shade(SAND)),
  box(26, 58, 88, 56, SAND),
  row(4, (i) => box(26 + i * 24, 48, 16, 14, SAND, 2)),
  box(16, 38, 28, 78, '#f7d88f', 3) + box(96, 38, 28, 78, '#f7d88f', 3),
  row(2, (i) => row(2, (k) => box(14 + i * 80 + k * 20, 28, 12, 14, '#f7d88f', 2))),
  shape('M56 114V90Q70 70 84 90V114Z', '#a87a3f'),
  line('M70 50V10', colours.wood, 5),
  shape('M72 10L102 20L72 32Z', colours.red),
  box(26, 62, 8, 14, '#a87a3f', 4) + box(106, 62, 8, 14, '#a87a3f', 4),
);

/** A sheet of a calendar: its month is a number, its squares are large enough for things. */
export const month = (colour: string) =>
  drawn(
    'month',
    350,
    440,
    box(4, 22, 342, 418, 'rgba(0,0,0,.14)', 14),
    box(0, 14, 350, 418, '#fffdf6', 14),
    shape('M0 110V28Q0 14 14 14H336Q350 14 350 28V110Z', colour),
    row(9, (i) => box(20 + (i % 3) * 105, 114 + Math.floor(i / 3) * 109, 100, 98, '#f3ecdc', 8)),
    row(6, (i) => at(42 + i * 53, 18, circle(0, 8, 7, shade(colour)) + line('M0 6V-12', colours.steel, 6))),
  );

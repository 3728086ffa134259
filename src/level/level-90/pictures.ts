/*
 * Draws the blackboard for nine sums and the rainbow that stands for seven.
 */
import { box, colours, drawn, row, shade, shape, tint } from '../../look';

const BOARD = '#3a5f8a';

/**
 * The two thin lines are 142 apart, like the rows of sums, and run between them.
 */
export const board = drawn(
  'board',
  740,
  480,
  box(0, 8, 740, 472, 'rgba(0,0,0,.13)', 18),
  box(0, 0, 740, 470, shade(colours.wood), 18),
  box(0, 0, 740, 462, colours.wood, 18),
  box(18, 18, 704, 426, BOARD, 8),
  shape('M90 444L250 18H330L170 444Z', tint(BOARD, 0.06)),
  row(2, (i) => box(36, 158 + i * 142, 668, 4, tint(BOARD, 0.18), 2)),
);

/** Seven colours, each as broad as the next. */
const BANDS = ['#ef5350', '#ff9d3c', '#ffd93b', '#62c462', '#45b7ee', '#4766c9', '#9a5fd0'];
export const rainbow = drawn(
  'rainbow',
  128,
  128,
  ...BANDS.map((colour, index) => {
    // Each half disc is 7 smaller than the one before and painted over it: 62, 55 and so on to 20.
    // What shows is seven bands 7 wide, the last one left by the hole of 13.
    const radius = 62 - index * 7;
    return shape(`M${64 - radius} 98A${radius} ${radius} 0 0 1 ${64 + radius} 98Z`, colour);
  }),
  shape('M51 98A13 13 0 0 1 77 98Z', BOARD),
);
